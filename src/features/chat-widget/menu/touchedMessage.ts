import { createContext, type ReactNode, useContext } from 'react';
import type { View } from 'react-native';
import type { WidgetMessage } from '../core';

export type TouchedMessage = {
  message: WidgetMessage;
  view: View;
  /** Leaves an empty space for the message while it is drawn elsewhere. */
  setLifted: (isLifted: boolean) => void;
  /** The copy to draw there. */
  copy: ReactNode;
};

export const TouchContext = createContext<(touched: TouchedMessage) => void>(() => {});

/** Messages call this when touched. Until then, their menu costs nothing. */
export const useTouch = () => useContext(TouchContext);
