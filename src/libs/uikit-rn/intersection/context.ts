import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export type IntersectionSettings = {
  /** How far the list is scrolled, and how high it is. */
  scrollOffset: SharedValue<number>;
  scrollHeight: SharedValue<number>;
  /** In percent. An element is visible if it reaches one of them. */
  hitSettings: { minVisiblePercent: number; minFillViewportPercent: number };
  /** The list's native scroll view: a view, or the handle that `getScrollableNode` of a list gives. */
  getScrollableNode: () => unknown;
  /** The list keeps all of its elements, each at its place. One that recycles them has them measured on the way. */
  isWhole?: boolean;
  /** How much of the list is covered at its top, like by a header. */
  topOffset?: SharedValue<number>;
  /** How far a transform has moved the elements down. Their layout does not include that. */
  elementsOffset?: SharedValue<number>;
  /** While it is false nothing is reported. */
  canStartObserving?: SharedValue<boolean>;
};

/** The owner of a scrolling list provides it to the observers inside. */
export const IntersectionObserverContext = createContext<IntersectionSettings | undefined>(undefined);
