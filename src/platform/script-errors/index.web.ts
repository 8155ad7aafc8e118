import type { CatchErrors, CatchRejections } from './types';

/** Browsers also report notices of their own this way, without an error. */
export const catchErrors: CatchErrors = (handle) => {
  // oxlint-disable-next-line unicorn/prefer-add-event-listener -- the handler before is to go
  globalThis.onerror = (message, _source, _line, _column, error) => handle(error ?? message, Boolean(error));
};

export const catchRejections: CatchRejections = (handle) => {
  globalThis.onunhandledrejection = ({ reason }: PromiseRejectionEvent) => handle(reason);
};
