import { useMemo } from 'react';
import { View } from 'react-native';
import { getIconForSimpleStatus } from '@entities/order';
import { moved, onTheWay, type TransitionStyle, useScreenTransition } from '@libs/navigation';
import { Icon24ErrorFilled, Spinner, useTheme } from '@libs/uikit-rn';
import { getOrderIdSharedElement, getOrderSharedId, OrderPart, scaleOfScreen } from '@widgets/order-card';
import { useIsChosenBanned } from '../chosen/useIsChosenBanned';
import { useContextAtomValue } from '../store/context';
import { useChosenSpecialist } from './useStatusOfOrder';

/** Moves back to the card, even from a screen that was shrunk by dragging. */
function useIconFlight(routeKey: string): TransitionStyle {
  const gesture = useScreenTransition(routeKey)?.gesture.progress;
  return useMemo(
    () =>
      ({ position, startPositionSize: start, endPositionSize: end }) => {
        'worklet';
        const scale = scaleOfScreen(gesture?.get() ?? 0);
        return {
          width: onTheWay(position, start.width * scale, end.width),
          height: onTheWay(position, start.height * scale, end.height),
          transform: moved(position, start, end),
        };
      },
    [gesture],
  );
}

/** The icon before the order's status. */
export function OrderSmallTitleIcon() {
  const { colors } = useTheme();
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const routeKey = useContextAtomValue(({ page }) => page.routeKey);
  const isFetched = useContextAtomValue(({ order }) => order.isFetched);
  const error = useContextAtomValue(({ order }) => order.error);
  const status = useContextAtomValue(({ order }) => order.simpleStatus).simpleStatus;
  const isChosenScenario = useContextAtomValue(({ order }) => order.isChosenScenario);
  const isBoostedRecently = useContextAtomValue(({ order }) => order.isBoostedRecently);
  const isBanned = useIsChosenBanned();
  const chosen = useChosenSpecialist();
  const transitionStyle = useIconFlight(routeKey);

  const icon = () => {
    if (!isFetched) return <Spinner width={16} height={16} color={colors.g100} duration={800} />;
    if (error) return <Icon24ErrorFilled color={colors.g100} />;
    return getIconForSimpleStatus({
      status,
      profile: { isBanned },
      isBoostedRecently,
      chosen,
      isChosenScenario,
    });
  };
  return (
    <OrderPart
      sharedId={getOrderSharedId(orderId)}
      routeKey={routeKey}
      name="Status-Icon"
      tag={getOrderIdSharedElement('OrderScreen-OrderSmallTitleIcon', orderId)}
      transitionStyle={transitionStyle}
    >
      <View>{icon()}</View>
    </OrderPart>
  );
}
