/**
 * Replaces the previous handler, even the platform's own. After an error that isn't fatal, the app keeps running.
 */
export type CatchErrors = (handle: (error: unknown, isFatal: boolean) => void) => void;

/** Called for every rejected promise that nobody handles. */
export type CatchRejections = (handle: (reason: unknown) => void) => void;
