import { useEffect } from 'react';
import { selectOrder, useOrderByIdWithoutSubscriptions } from '@entities/order';

const selectStatuses = (answer: Parameters<typeof selectOrder>[0]) => {
  const { status, answeredStatus } = selectOrder(answer) ?? {};
  return { status, answeredStatus };
};

/** The server announces a new status, but not which actions the order then allows. */
export function useActionsOfStatus(orderId: string): void {
  const { data: statuses, refetch } = useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectStatuses, notifyOnChangeProps: ['data'] },
  );
  useEffect(() => {
    if (statuses && statuses.status !== statuses.answeredStatus) void refetch();
  }, [statuses, refetch]);
}
