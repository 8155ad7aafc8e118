import { createContext, type RefObject, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/**
 * Says whether a guarded navigation is under way, so that a second tap opens no second screen. Made once; writing a
 * field renders nothing.
 */
export type NavigationGuard = {
  /** Key of the route that is being left, for gestures on the UI thread. */
  navigatingRouteKey: SharedValue<string | null>;
  /** False only while routes are being cut out of the stack. */
  isFocusAllowed: SharedValue<boolean>;
  isNavigatingRef: RefObject<boolean>;
  /** Lets the next guarded navigation through, once, whatever is under way. */
  ignoreNavigatingRef: RefObject<boolean>;
  /** Ends what is under way when nothing has changed for as long as a navigation takes to settle. */
  releaseLater: () => void;
};

export const NavigationCommonContext = createContext<NavigationGuard | null>(null);

export function useNavigationCommonContext(): NavigationGuard {
  const guard = useContext(NavigationCommonContext);
  if (!guard) throw new Error('NavigationCommonContext is not initialized');
  return guard;
}
