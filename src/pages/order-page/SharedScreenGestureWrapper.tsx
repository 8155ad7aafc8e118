import type { ReactNode } from 'react';
import { useDerivedValue } from 'react-native-reanimated';
import {
  PanGestureScreenWrapper,
  scaleScreenStyle,
  useNavigationCommonContext,
  useVeltoNavigation,
} from '@libs/navigation';
import { useContextAtomValue } from './store/context';

type Props = {
  /** The screen was opened from the order's card, and can be dragged back into it. */
  isSharedScreen: boolean;
  /** The height of the area at the top where a drag can start. */
  gestureResponseDistance?: number;
  children: ReactNode;
};

/** Lets the customer drag an order's screen down to close it. */
export function SharedScreenGestureWrapper({
  isSharedScreen,
  gestureResponseDistance = 400,
  children,
}: Props) {
  const routeKey = useContextAtomValue(({ page }) => page.routeKey);
  const { navigatingRouteKey, ignoreNavigatingRef } = useNavigationCommonContext();
  const { goBack } = useVeltoNavigation();
  const isBeingLeft = useDerivedValue(() => navigatingRouteKey.get() === routeKey);
  if (!isSharedScreen) return children;
  return (
    <PanGestureScreenWrapper
      routeKey={routeKey}
      gestureStyle={scaleScreenStyle}
      gestureResponseDistance={gestureResponseDistance}
      disabled={isBeingLeft}
      completeHandler={() => {
        // The finger has been lifted, so the screen closes even if another navigation is in progress.
        ignoreNavigatingRef.current = true;
        goBack();
      }}
    >
      {children}
    </PanGestureScreenWrapper>
  );
}
