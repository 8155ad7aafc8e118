import type { CatchErrors, CatchRejections } from './types';

/** Browsers also report some of their own warnings this way, without an error. */
export const catchErrors: CatchErrors = (handle) => {
  // oxlint-disable-next-line unicorn/prefer-add-event-listener -- this replaces the previous handler
  globalThis.onerror = (message, _source, _line, _column, error) => handle(error ?? message, Boolean(error));
};

export const catchRejections: CatchRejections = (handle) => {
  globalThis.onunhandledrejection = ({ reason }: PromiseRejectionEvent) => handle(reason);
};
