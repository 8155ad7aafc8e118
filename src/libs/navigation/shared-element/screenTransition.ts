import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** What a screen with shared elements knows of its own opening and closing, with or without a flight. */
export type ScreenTransition = {
  routeKey: string;
  /** Once the screen has opened. */
  isComplete: boolean;
  isClosing: boolean;
  /** For the UI thread. It stays the same for the life of the screen. */
  gesture: {
    /** `isComplete`. */
    isOpened: SharedValue<boolean>;
    /** How many points the screen has been dragged down. Its gesture writes it. */
    value: SharedValue<number>;
    /** 1 when it has been dragged as far as the window is high. */
    progress: Readonly<SharedValue<number>>;
  };
};

export const ScreenTransitionContext = createContext<ScreenTransition | null>(null);

/** Of the screen with this key, around the caller. Null if that screen has no shared elements. */
export function useScreenTransition(routeKey: string): ScreenTransition | null {
  const transition = useContext(ScreenTransitionContext);
  return transition?.routeKey === routeKey ? transition : null;
}
