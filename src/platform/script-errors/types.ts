/** Takes the place of the handler before it, the platform's own too. What is not fatal did not stop anything. */
export type CatchErrors = (handle: (error: unknown, isFatal: boolean) => void) => void;

/** Tells of every promise that failed and that nobody waited for. */
export type CatchRejections = (handle: (reason: unknown) => void) => void;
