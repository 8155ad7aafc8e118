import { ORDER_CANCEL_ACTIONS } from '@features/wizard';

export type OrderCancelAction = keyof typeof ORDER_CANCEL_ACTIONS;

/**
 * A reason for cancelling, as shown to the customer. It is either sent with the cancellation or opens an
 * alternative.
 */
export type CancelOption = { label: string } & ({ value: OrderCancelAction } | { action: () => void });

const { CIRCUMSTANCES_CHANGED, HAS_NO_RESPONSES, ONLY_LOOK_PRICES_AND_SERVICES, ORDER_CANCEL } =
  ORDER_CANCEL_ACTIONS;
const { SPEC_FROM_OTHER_SOURCE } = ORDER_CANCEL_ACTIONS;

type Ways = Record<'onStopSearch' | 'onGoToEditOrder', () => void>;

/** The reasons offered while no specialist is chosen. */
export const getCancelOptions = ({ onStopSearch, onGoToEditOrder }: Ways): CancelOption[] => [
  { label: 'Изменились планы', value: CIRCUMSTANCES_CHANGED },
  { label: 'Нет подходящих предложений', value: HAS_NO_RESPONSES },
  { label: 'Уже есть специалист не из Велто', value: SPEC_FROM_OTHER_SOURCE },
  { label: 'Хочу изменить заказ', action: onGoToEditOrder },
  { label: 'Не хочу получать новые предложения', action: onStopSearch },
  { label: 'Хотелось просто посмотреть цены', value: ONLY_LOOK_PRICES_AND_SERVICES },
  { label: 'Другая причина', value: ORDER_CANCEL },
];

export type WaysWithSpecialist = Record<
  'onOpenWaitPopup' | 'onOpenContinueSearchOnVeltoPopup' | 'onOpenWhoDidYouAgreeWithScreen' | 'onNeedNewSpec',
  () => void
>;

export const getHasSpecialistCancelOptions = ({
  specialistName,
  ...ways
}: WaysWithSpecialist & { specialistName: string }): CancelOption[] => [
  { label: `${specialistName} выполнит заказ`, action: ways.onOpenWaitPopup },
  {
    label: `${specialistName} не будет выполнять заказ, мы не договорились`,
    action: ways.onOpenContinueSearchOnVeltoPopup,
  },
  { label: 'Другой специалист Велто выполнит заказ', action: ways.onOpenWhoDidYouAgreeWithScreen },
  { label: 'Нужен другой специалист', action: ways.onNeedNewSpec },
  { label: 'Заказ неактуален', value: ORDER_CANCEL },
  { label: 'Другая причина', value: ORDER_CANCEL },
];
