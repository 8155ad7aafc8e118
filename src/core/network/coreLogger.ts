type Log = (data: Record<string, unknown>, message: string) => void;
export type CoreLogger = Record<'debug' | 'info' | 'warn' | 'error', Log>;

const nothing = () => {};

/** Everything in the core logs through this one record. It says nothing until the app's logger lends it its methods. */
export const coreLogger: CoreLogger = { debug: nothing, info: nothing, warn: nothing, error: nothing };

export function setCoreLogger({ debug, info, warn, error }: CoreLogger): void {
  Object.assign(coreLogger, { debug, info, warn, error });
}
