import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** A screen's own opening and closing, with or without moving elements. */
export type ScreenTransition = {
  routeKey: string;
  /** True once the screen has opened. */
  isComplete: boolean;
  isClosing: boolean;
  /** For the UI thread. This object stays the same while the screen exists. */
  gesture: {
    /** The same as `isComplete`. */
    isOpened: SharedValue<boolean>;
    /** How many points the screen has been dragged down. Set by its gesture. */
    value: SharedValue<number>;
    /** 1 when dragged by the full height of the window. */
    progress: Readonly<SharedValue<number>>;
  };
};

export const ScreenTransitionContext = createContext<ScreenTransition | null>(null);

/**
 * The transition of the screen with this key, which must contain the caller. Null if the screen has no shared
 * elements.
 */
export function useScreenTransition(routeKey: string): ScreenTransition | null {
  const transition = useContext(ScreenTransitionContext);
  return transition?.routeKey === routeKey ? transition : null;
}
