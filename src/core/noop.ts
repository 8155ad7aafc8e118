/** Takes anything, and does nothing. */
export const noop = (..._anything: unknown[]): void => {};
