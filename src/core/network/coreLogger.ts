type Log = (data: Record<string, unknown>, message: string) => void;
export type CoreLogger = Record<'debug' | 'info' | 'warn' | 'error', Log>;

const nothing = () => {};

/** The core logs through this object, which does nothing until the app's logger is set. */
export const coreLogger: CoreLogger = { debug: nothing, info: nothing, warn: nothing, error: nothing };

export function setCoreLogger({ debug, info, warn, error }: CoreLogger): void {
  Object.assign(coreLogger, { debug, info, warn, error });
}
