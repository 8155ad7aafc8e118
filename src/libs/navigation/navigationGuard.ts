import { createContext, type RefObject, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/**
 * Knows whether a navigation is under way, so that a double tap opens only one screen. Changes to it render nothing.
 */
export type NavigationGuard = {
  /** Key of the route that is being left, for gestures on the UI thread. */
  navigatingRouteKey: SharedValue<string | null>;
  /** False only while routes are being removed from the stack. */
  isFocusAllowed: SharedValue<boolean>;
  isNavigatingRef: RefObject<boolean>;
  /** Allows the next navigation, once, even if another is under way. */
  ignoreNavigatingRef: RefObject<boolean>;
  /** Ends the current navigation after a while. Every call starts the wait again. */
  releaseLater: () => void;
};

export const NavigationCommonContext = createContext<NavigationGuard | null>(null);

export function useNavigationCommonContext(): NavigationGuard {
  const guard = useContext(NavigationCommonContext);
  if (!guard) throw new Error('NavigationCommonContext is not initialized');
  return guard;
}
