import { useEffect } from 'react';
import { useCloseSummaryScreenQuery } from '@features/wizard';

/** Tells the server when an order's summary closes, or is replaced by another order on the same screen. */
export function useCloseSummary({ sessionId, orderId }: { sessionId: string; orderId: string }): void {
  useEffect(
    () => () => {
      if (!sessionId) return;
      // There is nobody left to be told about a failure.
      useCloseSummaryScreenQuery
        .fetcher({ input: { sessionId, orderId } })()
        .catch(() => {});
    },
    [sessionId, orderId],
  );
}
