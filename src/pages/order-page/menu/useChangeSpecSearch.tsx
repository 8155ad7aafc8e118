import { useMutationState } from '@tanstack/react-query';
import { useState } from 'react';
import { useChangeOrderBoStatus } from '@entities/order';
import { hideToast, showToast } from '@libs/uikit-rn';
import { OrderToastWithTryAgain } from './OrderToast';
import { useOrderInfo } from './useOrderInfo';

type Options = {
  orderId: string;
  /** Whether specialists should see the order. */
  isPublished: boolean;
  failure: string;
  /** Called at the start of every attempt. */
  onStart?: () => void;
  onSuccess?: () => void;
};

const mutationKey = useChangeOrderBoStatus.getKey();
type Change = Parameters<ReturnType<typeof useChangeOrderBoStatus>['mutate']>[0];

/**
 * The order's latest change, wherever it was started, while it is running. It is over as soon as the order has another
 * `status`: the socket often tells it before the order has been refetched.
 */
export function useRunningSpecSearchChange(orderId: string, status: unknown): Change | undefined {
  const changes = useMutationState({
    filters: { mutationKey, predicate: ({ state }) => (state.variables as Change).orderId === orderId },
    select: ({ state }) => ({ change: state.variables as Change, isRunning: state.status === 'pending' }),
  });
  const latest = changes.at(-1); // the response to an earlier one may still be on its way
  const change = latest?.isRunning ? latest.change : undefined;
  const [start, setStart] = useState({ change, status });
  if (start.change !== change) setStart({ change, status });
  return start.status === status ? change : undefined;
}

/**
 * Shows an order to specialists or hides it from them. The result is announced wherever the customer is by then.
 */
export function useChangeSpecSearch({ orderId, isPublished, failure, onStart, onSuccess }: Options) {
  const { refetch } = useOrderInfo(orderId);
  const { mutate } = useChangeOrderBoStatus({
    async onSuccess() {
      onSuccess?.();
      await refetch(); // until then, the order has its old status
    },
    onError() {
      void refetch();
      showToast(
        <OrderToastWithTryAgain
          tryAgain={() => {
            hideToast();
            change();
          }}
        >
          {failure}
        </OrderToastWithTryAgain>,
      );
    },
  });
  function change(): void {
    onStart?.();
    mutate({ orderId, isPublished });
  }
  return change;
}
