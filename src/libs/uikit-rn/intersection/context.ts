import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export type IntersectionSettings = {
  /** The list's scroll offset and height. */
  scrollOffset: SharedValue<number>;
  scrollHeight: SharedValue<number>;
  /** In per cent. An element counts as visible if it reaches either of them. */
  hitSettings: { minVisiblePercent: number; minFillViewportPercent: number };
  /** The list's native scroll view, or the handle returned by `getScrollableNode`. */
  getScrollableNode: () => unknown;
  /**
   * All the list's elements stay mounted in their places. In a list that recycles them, they are measured while
   * scrolling.
   */
  isWhole?: boolean;
  /** How much of the top of the list is covered, for example by a header. */
  topOffset?: SharedValue<number>;
  /** How far a transform has moved the elements down, which their layout doesn't include. */
  elementsOffset?: SharedValue<number>;
  /** While this is false, nothing is reported. */
  canStartObserving?: SharedValue<boolean>;
};

/** Provided by a scrolling list for the observers inside. */
export const IntersectionObserverContext = createContext<IntersectionSettings | undefined>(undefined);
