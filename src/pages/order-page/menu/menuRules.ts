import { ORDER_STATUSES, type OrderScreenInfo } from '@entities/order';

type Shown = Pick<OrderScreenInfo, 'toggleBo'>;

/** Whether the order, currently hidden from specialists, can be shown to them. */
export function canStartSpecSearchForOrder({
  status,
  toggleBo,
}: Shown & Pick<OrderScreenInfo, 'status'>): boolean {
  // An order with the first status isn't ready for specialists yet.
  const isReady =
    Boolean(status) && !Number.isNaN(Number(status)) && Number(status) !== ORDER_STATUSES.STATUS_0;
  return isReady && !toggleBo.isPublished && toggleBo.canChangeToBo;
}

export const canStopSpecSearchForOrder = ({ toggleBo }: Shown): boolean =>
  toggleBo.isPublished && toggleBo.canChangeToBo;

export const canEditOrder = ({ canEdit }: Pick<OrderScreenInfo, 'canEdit'>): boolean => canEdit;
