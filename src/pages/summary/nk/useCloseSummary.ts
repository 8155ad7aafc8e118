import { useEffect } from 'react';
import { useCloseSummaryScreenQuery } from '@features/wizard';

/** Tells the server that an order's summary was left, also when another order takes its place on the screen. */
export function useCloseSummary({ sessionId, orderId }: { sessionId: string; orderId: string }): void {
  useEffect(
    () => () => {
      if (!sessionId) return;
      // Nobody is there to hear of a failure.
      useCloseSummaryScreenQuery
        .fetcher({ input: { sessionId, orderId } })()
        .catch(() => {});
    },
    [sessionId, orderId],
  );
}
