import type { OrderSimpleStatus } from '@entities/order';
import { ActionComplainAboutProfile } from '@entities/order-chats';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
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

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  action: {
    paddingVertical: 12,
    paddingLeft: grids.containerHorizontalContent,
    paddingRight: 30 + grids.containerHorizontalContent,
  },
}));
