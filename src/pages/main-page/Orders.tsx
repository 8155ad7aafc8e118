import { View } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { type ClientOrder, useClientOrders } from '@entities/client';
import {
  getIconForSimpleStatus,
  getOrderImagePattern,
  getSimpleStatus,
  getTitleForSimpleStatus,
  isChosenScenario,
  ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
} from '@entities/order';
import { SCREENS, useFocusEffect, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, Skeleton, Typography, useStyleSheet, WhenLoaded } from '@libs/uikit-rn';
import { getOrderSharedId, OrderCard } from '@widgets/order-card';

/** The customer's orders, the latest first. */
export function Orders() {
  const styles = useStyleSheet(sheet);
  const orders = useClientOrders();
  useFocusEffect(
    usePersistCallback(() => {
      void orders.refetch({ cancelRefetch: false });
    }),
  );
  return (
    <WhenLoaded query={orders} waiting={<Skeleton style={styles.waiting} />}>
      {(list) => (
        <View>
          {list.map((order) => (
            <Order key={order.id} order={order} />
          ))}
          {list.length === 0 && (
            <Typography font="BodyM" color="g400" style={styles.empty}>
              Здесь появятся ваши заказы
            </Typography>
          )}
        </View>
      )}
    </WhenLoaded>
  );
}

function Order({ order }: { order: ClientOrder }) {
  const { navigate } = useVeltoNavigation();
  const { key: routeKey } = useVeltoRoute();
  const { id: orderId, orderTitle: title, wizardSession: wizardSessionId, appointedPrep } = order;
  const viewsCount = order.viewsInBackoffice;
  const repliesCount = order.responses.length;
  const status = {
    status: getSimpleStatus(Number(order.status), order.isPublishedToBo),
    statusDescription: order.statusDescription,
    profile: appointedPrep && { ...appointedPrep.profile, ...appointedPrep },
    chosen: order.chosen?.[0],
    isChosenScenario: isChosenScenario(order),
    isBoostedRecently: order.isBoostedRecently,
  };
  return (
    <OrderCard
      orderId={orderId}
      sharedId={getOrderSharedId(orderId)}
      routeKey={routeKey}
      title={title}
      icon={getIconForSimpleStatus(status)}
      status={getTitleForSimpleStatus(status)}
      views={viewsCount}
      replies={repliesCount}
      updates={order.orderUser?.inboxTotals?.totalNotShownCount ?? undefined}
      backgroundImage={getOrderImagePattern(wizardSessionId)}
      backgroundImageOpacity={ORDER_IMAGE_PATTERN_DEFAULT_OPACITY}
      onPress={() =>
        navigate(SCREENS.ORDER.DETAIL, { orderId, title, wizardSessionId, viewsCount, repliesCount })
      }
    />
  );
}

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  empty: { paddingHorizontal: spaces[2] },
  waiting: { height: 174, borderRadius: radii.xl },
}));
