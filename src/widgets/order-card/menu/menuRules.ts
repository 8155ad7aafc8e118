import { ORDER_STATUSES, type OrderScreenInfo } from '@entities/order';

type Shown = Pick<OrderScreenInfo, 'toggleBo'>;

/** Whether specialists can be shown the order that they don't see now. */
export function canStartSpecSearchForOrder({
  status,
  toggleBo,
}: Shown & Pick<OrderScreenInfo, 'status'>): boolean {
  // An order with the first status is not ready for anybody yet.
  const isReady =
    Boolean(status) && !Number.isNaN(Number(status)) && Number(status) !== ORDER_STATUSES.STATUS_0;
  return isReady && !toggleBo.isPublished && toggleBo.canChangeToBo;
}

export const canStopSpecSearchForOrder = ({ toggleBo }: Shown): boolean =>
  toggleBo.isPublished && toggleBo.canChangeToBo;

export const canEditOrder = ({ canEdit }: Pick<OrderScreenInfo, 'canEdit'>): boolean => canEdit;
