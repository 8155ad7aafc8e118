import type { ParamListBase, RouteProp } from '@react-navigation/native';
import {
  bottomSheetOptions,
  emptyInterpolator,
  emptyScreenOptions,
  type RootNavigator,
  rootScreenOptions,
  scaleOverlayStyle,
  SCREENS,
  withSharedElements,
} from '@libs/navigation';
import { CancelPollScreen } from '@pages/cancel-poll';
import { ChatScreen } from '@pages/order-chat';
import {
  BannedProfileOrderBottomSheet,
  CancelChosenSpecModal,
  OrderScreen,
  type OrderScreenParams,
} from '@pages/order-page';
import { ReviewScreen } from '@pages/review';
import { getOrderSharedId, ORDER_CARD_SHARED_PARTS } from '@widgets/order-card';

const {
  BAN_PROFILE,
  CANCEL_CHOSEN_SPEC,
  CANCEL_POLL,
  CHAT,
  DETAIL,
  DETAIL_NEW,
  DETAIL_NO_SHARED_ELEMENT,
  REVIEW,
} = SCREENS.ORDER;

type Route = RouteProp<ParamListBase>;
const paramsOf = (route: Route) => (route.params ?? {}) as Partial<OrderScreenParams>;
const animationEnabled = (route: Route) => paramsOf(route).animationEnabled ?? true;

const SharedOrderScreen = withSharedElements(OrderScreen, {
  overlayStyle: scaleOverlayStyle,
  sharedElements: (route) =>
    ORDER_CARD_SHARED_PARTS.map((part) => `${getOrderSharedId(paramsOf(route).orderId)}-${part}`),
  animationEnabled,
});

/** These screens draw their own grabber. The stack's would cover the sheets inside them, and draw all screens twice. */
const headerShown = false;
const fullScreen = { headerShown, detachPreviousScreen: false };

/** The routes for an order's screen, one for each way to open it. */
export const createOrderApp = (Stack: RootNavigator) => (
  <>
    <Stack.Screen
      name={DETAIL_NEW}
      getComponent={() => OrderScreen}
      options={{ ...rootScreenOptions(fullScreen), cardStyleInterpolator: emptyInterpolator }}
    />
    <Stack.Screen
      name={DETAIL_NO_SHARED_ELEMENT}
      getComponent={() => OrderScreen}
      options={rootScreenOptions(fullScreen)}
    />
    <Stack.Screen
      name={DETAIL}
      getComponent={() => SharedOrderScreen}
      options={emptyScreenOptions({ animationEnabled })}
    />
    <Stack.Screen
      name={CANCEL_CHOSEN_SPEC}
      getComponent={() => CancelChosenSpecModal}
      options={bottomSheetOptions}
    />
    <Stack.Screen name={CHAT} getComponent={() => ChatScreen} options={rootScreenOptions({ headerShown })} />
    <Stack.Screen
      name={REVIEW}
      // A link may arrive while the customer writes a review. Their text must not be sent as the review of another
      // order.
      getId={({ params }) => params.url}
      getComponent={() => ReviewScreen}
      options={rootScreenOptions({ header: () => null })}
    />
    <Stack.Screen name={CANCEL_POLL} getComponent={() => CancelPollScreen} options={bottomSheetOptions} />
    <Stack.Screen
      name={BAN_PROFILE}
      getComponent={() => BannedProfileOrderBottomSheet}
      options={bottomSheetOptions}
    />
  </>
);
