import { useEffect, useRef } from 'react';
import { useOrderInfo } from './useOrderInfo';

/** The server announces a new status, but not which actions the order then allows. */
export function useActionsOfStatus(orderId: string): void {
  const { data: order, refetch } = useOrderInfo(orderId);
  const status = order?.status;
  const before = useRef(status);
  useEffect(() => {
    if (before.current && before.current !== status) void refetch();
    before.current = status;
  }, [status, refetch]);
}
