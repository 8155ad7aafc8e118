import dayjs from 'dayjs';

/** A specialist's status in an order. If several apply, the first in this list is shown. */
export type OrderProfileStatusType =
  | 'refusedOrder'
  | 'chosen'
  | 'sentZayavka'
  | 'writingZayavka'
  | 'viewingOrder'
  | 'viewedOrder'
  | 'clientSentMessage'
  | 'gotOrder'
  | 'unverified'
  | 'online'
  | 'wasOnline'
  | 'none';

export type OrderProfileStatus =
  | { type: 'viewedOrder'; data: { /** Seconds. */ time: number } }
  | { type: 'wasOnline'; data: { /** Formatted by the server. */ onlineStatusText: string } }
  | { type: Exclude<OrderProfileStatusType, 'viewedOrder' | 'wasOnline'>; data?: undefined };

export type OrderProfileStatusInput = {
  isRefusedOrder?: boolean | null;
  isChosenForOrder?: boolean | null;
  /** The specialist has replied. */
  hasZayavka?: boolean | null;
  isWritingZayavka?: boolean;
  isViewingOrder?: boolean;
  isViewedOrder?: boolean;
  /** Seconds. */
  viewedOrderTime?: number | null;
  hasNonEmptyChat?: boolean;
  /** The server sent the order to the specialist automatically. */
  gotOrder?: boolean | null;
  hasUnverifiedBadge?: boolean;
  isOnline?: boolean;
  onlineStatusText?: string | null;
  additionalAllowedTypes?: readonly OrderProfileStatusType[];
  excludeTypes?: readonly OrderProfileStatusType[];
};

export const ORDER_PROFILE_STATUS_DEFAULT_TYPES: readonly OrderProfileStatusType[] = [
  'refusedOrder',
  'chosen',
  'sentZayavka',
  'writingZayavka',
  'viewedOrder',
  'viewingOrder',
  'clientSentMessage',
  'gotOrder',
  'online',
  'wasOnline',
];

export function getOrderProfileStatus({
  additionalAllowedTypes = [],
  excludeTypes = [],
  ...facts
}: OrderProfileStatusInput): OrderProfileStatus {
  const isAllowed = (type: OrderProfileStatusType) =>
    !excludeTypes.includes(type) &&
    (ORDER_PROFILE_STATUS_DEFAULT_TYPES.includes(type) || additionalAllowedTypes.includes(type));

  if (facts.isRefusedOrder && isAllowed('refusedOrder')) return { type: 'refusedOrder' };
  if (facts.isChosenForOrder && isAllowed('chosen')) return { type: 'chosen' };
  if (facts.hasZayavka && isAllowed('sentZayavka')) return { type: 'sentZayavka' };
  // Specialists who have already replied continue writing in the chat.
  if (facts.isWritingZayavka && !facts.hasZayavka && isAllowed('writingZayavka'))
    return { type: 'writingZayavka' };
  if (facts.isViewingOrder && isAllowed('viewingOrder')) return { type: 'viewingOrder' };
  if (facts.isViewedOrder && facts.viewedOrderTime && isAllowed('viewedOrder'))
    return { type: 'viewedOrder', data: { time: facts.viewedOrderTime } };
  if (facts.hasNonEmptyChat && isAllowed('clientSentMessage')) return { type: 'clientSentMessage' };
  if (facts.gotOrder && isAllowed('gotOrder')) return { type: 'gotOrder' };
  if (facts.hasUnverifiedBadge && isAllowed('unverified')) return { type: 'unverified' };
  if (facts.isOnline && isAllowed('online')) return { type: 'online' };
  if (isAllowed('wasOnline'))
    return { type: 'wasOnline', data: { onlineStatusText: facts.onlineStatusText ?? '' } };
  return { type: 'none' };
}

export function getOrderProfileStatusFiltered(input: OrderProfileStatusInput): OrderProfileStatus | null {
  const status = getOrderProfileStatus(input);
  return status.type === 'none' ? null : status;
}

export type OrderProfileStatusDescription = {
  text: string;
  /** Happening right now, so the text is followed by animated dots. */
  withDots?: true;
};

/** "10 минут назад" for times since yesterday, "5 марта" for earlier ones. */
function toRelativeTime(seconds: number): string {
  const moment = dayjs(seconds * 1000);
  const isRecent = !moment.isBefore(dayjs().subtract(1, 'day').startOf('day'));
  return isRecent ? moment.fromNow() : moment.format('D MMMM');
}

export function getDefaultDescriptionForOrderProfileStatus(
  status: OrderProfileStatus,
  gender?: string | null,
  withTime = false,
): OrderProfileStatusDescription {
  const byGender = (masculine: string, feminine: string) => (gender === 'FEMALE' ? feminine : masculine);
  switch (status.type) {
    case 'refusedOrder':
      return { text: 'Не готов выполнить' };
    case 'chosen':
      return { text: 'Вы предложили заказ' };
    case 'sentZayavka':
      return { text: `${byGender('Прислал', 'Прислала')} вам предложение` };
    case 'writingZayavka':
      return { text: 'Печатает сообщение', withDots: true };
    case 'viewingOrder':
      return { text: 'Изучает ваш заказ', withDots: true };
    case 'viewedOrder': {
      const text = `${byGender('Просмотрел', 'Просмотрела')} ваш заказ`;
      return { text: withTime ? `${text} ${toRelativeTime(status.data.time)}` : text };
    }
    case 'clientSentMessage':
      return { text: 'Вы написали специалисту' };
    case 'gotOrder':
      return { text: `${byGender('Получил', 'Получила')} ваш заказ` };
    case 'unverified':
      return { text: 'Паспорт не проверен' };
    case 'online':
      return { text: 'Онлайн' };
    case 'wasOnline':
      return { text: status.data.onlineStatusText };
    case 'none':
      return { text: '' };
  }
}
