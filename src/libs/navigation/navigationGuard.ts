import { createContext, type RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useRequired } from '@core/requiredContext';

/**
 * Keeps track of whether a navigation is in progress, so that a double tap only opens one screen. Changes don't
 * cause a render.
 */
export type NavigationGuard = {
  /** The key of the route being left, for gestures on the UI thread. */
  navigatingRouteKey: SharedValue<string | null>;
  /** False only while routes are being removed from the stack. */
  isFocusAllowed: SharedValue<boolean>;
  isNavigatingRef: RefObject<boolean>;
  /** Allows the next navigation even if another is in progress. Applies only once. */
  ignoreNavigatingRef: RefObject<boolean>;
  /** True while the callback of `goBack` runs. It may navigate, although its own screen is gone. */
  mayContinueRef: RefObject<boolean>;
  /** Begins a navigation. Until it has settled, others are ignored. */
  start: () => void;
  /** Ends the current navigation after a delay. Each call restarts the delay. */
  releaseLater: () => void;
};

export const NavigationCommonContext = createContext<NavigationGuard | null>(null);

export const useNavigationCommonContext = () =>
  useRequired(NavigationCommonContext, 'NavigationCommonContext is not initialized');
