import { createContext, type ReactNode, useContext } from 'react';
import type { View } from 'react-native';
import type { WidgetMessage } from '../api/records';

export type TouchedMessage = {
  message: WidgetMessage;
  view: Pick<View, 'measureInWindow'>;
  /** Leaves the message's place empty while it is drawn elsewhere. */
  setLifted: (isLifted: boolean) => void;
  /** What is drawn there. */
  copy: ReactNode;
};

export const TouchContext = createContext<(touched: TouchedMessage) => void>(() => {});

/** What a message calls when it is touched. It may be held, and costs nothing more until then. */
export const useTouch = () => useContext(TouchContext);
