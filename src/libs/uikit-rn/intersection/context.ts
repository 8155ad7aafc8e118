import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export type IntersectionSettings = {
  /** How far the list is scrolled, and how high it is. */
  scrollOffset: SharedValue<number>;
  scrollHeight: SharedValue<number>;
  /** In percent. An element counts as visible by either of them. */
  hitSettings: { minVisiblePercent: number; minFillViewportPercent: number };
  /** The list's native scroll view: a view, or the handle that `getScrollableNode` of a list gives. */
  getScrollableNode: () => unknown;
  /** How much of the list's upper end something covers. */
  topOffset?: SharedValue<number>;
  /** How far a transform has moved the elements down: layout knows nothing of it. */
  elementsOffset?: SharedValue<number>;
  /** While it is false nothing is reported. */
  canStartObserving?: SharedValue<boolean>;
};

/** Given by the owner of a scrolling list to the observers inside it. */
export const IntersectionObserverContext = createContext<IntersectionSettings | undefined>(undefined);
