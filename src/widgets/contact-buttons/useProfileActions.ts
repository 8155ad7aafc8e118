import { useOrderByIdWithoutSubscriptions } from '@entities/order';
import {
  type ButtonActionsInfo,
  getButtonActions,
  getProfileActions,
  type OrderInfo,
  type ProfileActions,
  selectOrderInfo,
} from './contactRules';
import { useProfilePhone } from './useProfilePhone';

type Meeting = { orderId?: string; chatId?: string; profileId: string };

const unknown: OrderInfo = {};

const useOrderInfo = (orderId: string): OrderInfo =>
  useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectOrderInfo, enabled: orderId !== '', notifyOnChangeProps: ['data'] },
  ).data ?? unknown;

/** Whether the customer can write to a specialist and call them. */
export function useProfileActions({ orderId = '', chatId, profileId }: Meeting): ProfileActions {
  const order = useOrderInfo(orderId);
  const { phone } = useProfilePhone({ orderId, profileId });
  return getProfileActions(order, { profileId, chatId, phone });
}

/** The same, or only the review once the job is done. */
export function useProfileButtonActions(meeting: Meeting & { orderId: string }): ButtonActionsInfo {
  const actions = useProfileActions(meeting);
  return getButtonActions(useOrderInfo(meeting.orderId), meeting.profileId, actions);
}
