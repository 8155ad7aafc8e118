import type { CatchErrors, CatchRejections } from './types';

/** Only Hermes reports rejected promises. */
type Engine = {
  HermesInternal?: {
    enablePromiseRejectionTracker?: (options: {
      allRejections: boolean;
      onUnhandled: (id: number, reason: unknown) => void;
    }) => void;
  };
};

export const catchErrors: CatchErrors = (handle) =>
  ErrorUtils.setGlobalHandler((error: unknown, isFatal) => handle(error, isFatal === true));

export const catchRejections: CatchRejections = (handle) =>
  (globalThis as Engine).HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => handle(reason),
  });
