import { View } from 'react-native';
import type { OrderSimpleStatus } from '@entities/order';
import { ActionComplainAboutProfile } from '@entities/order-chats';
import { createStyleSheet, Skeleton, useStyleSheet, Waiting } from '@libs/uikit-rn';
import type { OrderScreenContextValue } from '../stage/orderScreenContext';
import {
  OrderActionCancel,
  OrderActionEdit,
  OrderActionHelp,
  OrderActionShow,
  OrderActionStartSpecSearch,
  OrderActionStopSpecSearch,
} from './actionRows';

export type OrderMenuActionId =
  | 'startSpecSearch'
  | 'stopSpecSearch'
  | 'show'
  | 'edit'
  | 'help'
  | 'complainAboutProfile'
  | 'cancel';

type OrderActionsProps = {
  orderId: string;
  wizardSessionId?: string;
  orderTitle?: string | null;
  /** The chosen specialist's ID. */
  appointedPrepId?: string;
  router: OrderScreenContextValue['router'];
  resolveOrderStatus: () => OrderSimpleStatus;
  onActionPress: (action: OrderMenuActionId) => void;
};

/** The actions available for an order. */
export function OrderActions({
  orderId,
  wizardSessionId,
  orderTitle,
  appointedPrepId,
  router,
  resolveOrderStatus,
  onActionPress,
}: OrderActionsProps) {
  const styles = useStyleSheet(sheet);
  const row = (action: OrderMenuActionId) => ({
    orderId,
    style: styles.action,
    onPress: () => onActionPress(action),
  });
  const { orderId: _about, ...complaint } = row('complainAboutProfile');
  return (
    <>
      <OrderActionStartSpecSearch {...row('startSpecSearch')} />
      <OrderActionStopSpecSearch {...row('stopSpecSearch')} />
      <OrderActionShow {...row('show')} />
      <OrderActionEdit
        {...row('edit')}
        wizardSessionId={wizardSessionId}
        orderTitle={orderTitle}
        resolverStatus={resolveOrderStatus}
      />
      <OrderActionHelp {...row('help')} fromSection="order_menu" goToChatSupport={router.goToChatSupport} />
      {appointedPrepId && (
        <ActionComplainAboutProfile
          {...complaint}
          onPress={() => {
            onActionPress('complainAboutProfile');
            router.goToComplainAboutProfile(appointedPrepId);
          }}
        />
      )}
      <OrderActionCancel {...row('cancel')} />
    </>
  );
}

/**
 * Shown until the order's actions are known. Few orders have more of them, so the button that closes the menu doesn't
 * move down and leave an action in its place.
 */
export function OrderActionsSkeleton() {
  const styles = useStyleSheet(sheet);
  return (
    <Waiting>
      {[1, 2, 3, 4].map((row) => (
        <View key={row} style={styles.action}>
          <Skeleton style={styles.bar} />
        </View>
      ))}
    </Waiting>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii } }) => ({
  action: {
    paddingVertical: 12,
    paddingLeft: grids.containerHorizontalContent,
    paddingRight: 30 + grids.containerHorizontalContent,
  },
  bar: { width: 140, height: 24, borderRadius: radii.xs, backgroundColor: colors.g450 },
}));
