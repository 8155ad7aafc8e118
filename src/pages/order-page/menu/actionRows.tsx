// The rows of an order's menu. Each checks whether its action is available, and otherwise draws nothing.
import { useIsMutating } from '@tanstack/react-query';
import { useDebouncedCallback } from '@core/hooks';
import { canCancelOrder, type OrderSimpleStatus } from '@entities/order';
import { chatActionKey } from '@entities/order-chats';
import { useSupportUnreadMessagesCount } from '@entities/support';
import { type ParamsOf, rootScreenOptions, SCREENS, useVeltoNavigation } from '@libs/navigation';
import {
  type ActionRowProps,
  ActionToastWithCancel,
  DefaultActionWrapper,
  Icon24Edit,
  Icon24EyeClosed,
  Icon24EyeOpen,
  Icon24FiXCircle,
  Icon24Help,
  Icon24SupportNotification,
  showToast,
  TextRow,
  TOKENS,
  TouchableAction,
} from '@libs/uikit-rn';
import type { OrderScreenContextValue } from '../stage/orderScreenContext';
import { canEditOrder, canStartSpecSearchForOrder, canStopSpecSearchForOrder } from './menuRules';
import { useCancelOrder } from './useCancelOrder';
import { useChangeSpecSearch } from './useChangeSpecSearch';
import { useOrderInfo } from './useOrderInfo';

const { error300, g100 } = TOKENS.colors;

type RowProps = ActionRowProps & { orderId: string };

const hiding = { isPublished: false, failure: 'Ошибка приостановки поиска' };

export function OrderActionStartSpecSearch({ orderId, onPress, ...rowProps }: RowProps) {
  const { data: order } = useOrderInfo(orderId);
  const hideAgain = useChangeSpecSearch({ orderId, ...hiding });
  const publish = useChangeSpecSearch({
    orderId,
    isPublished: true,
    failure: 'Не удалось опубликовать заказ. Попробуйте ещё раз',
    onStart: onPress,
    onSuccess: () =>
      showToast(
        <ActionToastWithCancel cancel={hideAgain}>
          Заказ опубликован, велто снова его видят
        </ActionToastWithCancel>,
      ),
  });
  if (!order || !canStartSpecSearchForOrder(order)) return null;
  return (
    <TouchableAction {...rowProps} leading={<Icon24EyeOpen color={g100} />} onPress={publish}>
      Опубликовать снова
    </TouchableAction>
  );
}

export function OrderActionStopSpecSearch({ orderId, onPress, ...rowProps }: RowProps) {
  const { data: order } = useOrderInfo(orderId);
  const hide = useChangeSpecSearch({ orderId, ...hiding, onStart: onPress });
  if (!order || !canStopSpecSearchForOrder(order)) return null;
  return (
    <TouchableAction {...rowProps} leading={<Icon24EyeClosed color={g100} />} onPress={hide}>
      Скрыть заказ
    </TouchableAction>
  );
}

/** In milliseconds. The menu closes first. */
const MENU_CLOSES_IN = 300;

/** Opens the order's summary once the menu has closed. */
function useSummaryLater() {
  const { navigateAsGoBack } = useVeltoNavigation();
  return useDebouncedCallback(
    (params: ParamsOf<typeof SCREENS.SUMMARY.NK>) => navigateAsGoBack(SCREENS.SUMMARY.NK, params),
    MENU_CLOSES_IN,
  );
}

/** Opens the order's details for reading. */
export function OrderActionShow({
  orderId,
  onPress,
  Wrapper = DefaultActionWrapper,
  ...rowProps
}: Omit<RowProps, 'onLayout'>) {
  const { data: order } = useOrderInfo(orderId);
  const showLater = useSummaryLater();
  if (!order || canEditOrder(order)) return null;
  return (
    <Wrapper>
      <TextRow
        alignRight
        suppressHighlighting
        color="g100"
        {...rowProps}
        leading={<Icon24Edit color={g100} />}
        onPress={() => {
          showLater({ orderId });
          onPress?.();
        }}
      >
        Детали заказа
      </TextRow>
    </Wrapper>
  );
}

type EditProps = RowProps & {
  wizardSessionId?: string;
  orderTitle?: string | null;
  resolverStatus: () => OrderSimpleStatus;
};

const { cardStyleInterpolator } = rootScreenOptions();

/** Opens the order's details for editing. */
export function OrderActionEdit({
  orderId,
  wizardSessionId,
  orderTitle,
  resolverStatus,
  onPress,
  ...rowProps
}: EditProps) {
  const { data: order } = useOrderInfo(orderId);
  const navigation = useVeltoNavigation();
  const editLater = useSummaryLater();
  if (!order || !canEditOrder(order)) return null;
  const { appointedProfile, isBoostedRecently, statusDescription, toggleBo } = order;
  const edit = () => {
    // The next screen isn't a card that this one could close into.
    navigation.setOptions({ cardStyleInterpolator });
    navigation.setParams({ animationEnabled: false });
    editLater({
      orderId,
      term: orderTitle,
      sessionId: wizardSessionId,
      isPublishToBo: toggleBo.isPublished,
      orderStatusDescription: statusDescription,
      orderStatus: resolverStatus(),
      isAppointedSpecBanned: appointedProfile?.isBanned,
      isBoostedRecently,
    });
    onPress?.();
  };
  return (
    <TouchableAction {...rowProps} leading={<Icon24Edit color={g100} />} onPress={edit}>
      Детали заказа
    </TouchableAction>
  );
}

type HelpProps = RowProps & { fromSection: string } & Pick<
    OrderScreenContextValue['router'],
    'goToChatSupport'
  >;

export function OrderActionHelp({ orderId, fromSection, goToChatSupport, onPress, ...rowProps }: HelpProps) {
  const { data: order } = useOrderInfo(orderId);
  const hasNews = Boolean(useSupportUnreadMessagesCount());
  if (!order) return null;
  const Icon = hasNews ? Icon24SupportNotification : Icon24Help;
  const askSupport = () => {
    onPress?.();
    goToChatSupport({
      intercomOrderId: orderId,
      isChatStackable: false,
      fromSection,
      orderData: { zId: order.projectId ?? null, gityId: order.gityId ?? null },
    });
  };
  return (
    <TouchableAction {...rowProps} leading={<Icon color={g100} />} onPress={askSupport}>
      Поддержка
    </TouchableAction>
  );
}

export function OrderActionCancel({ orderId, onPress, ...rowProps }: RowProps) {
  const { data: order } = useOrderInfo(orderId);
  const cancelOrder = useCancelOrder(orderId, 'order');
  // If a specialist is being chosen right now, this may change whether the order can be cancelled.
  const isChoosing = useIsMutating({ mutationKey: chatActionKey }) > 0;
  if (!order || !canCancelOrder(order)) return null;
  return (
    <TouchableAction
      {...rowProps}
      color="error300"
      leading={<Icon24FiXCircle color={error300} />}
      disabled={isChoosing}
      onPress={() => {
        onPress?.();
        cancelOrder();
      }}
    >
      Отменить заказ
    </TouchableAction>
  );
}
