import type { ReactNode } from 'react';
import { useDerivedValue } from 'react-native-reanimated';
import { useContextAtomValue } from '@entities/order-store';
import {
  PanGestureScreenWrapper,
  scaleScreenStyle,
  useNavigationCommonContext,
  useVeltoNavigation,
} from '@libs/navigation';

type Props = {
  /** The screen has opened out of the order's card, and can be dragged back into it. */
  isSharedScreen: boolean;
  /** The height of the band, at the top, in which a drag may begin. */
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
        // The finger is off the screen: it closes, whatever else is under way.
        ignoreNavigatingRef.current = true;
        goBack();
      }}
    >
      {children}
    </PanGestureScreenWrapper>
  );
}
