/** Replaces the handler before it, even the platform's own. An error that is not fatal has stopped nothing. */
export type CatchErrors = (handle: (error: unknown, isFatal: boolean) => void) => void;

/** Calls back for every rejected promise that nobody has handled. */
export type CatchRejections = (handle: (reason: unknown) => void) => void;
