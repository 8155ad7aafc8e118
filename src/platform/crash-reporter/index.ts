type CrashReporter = {
  recordError(error: unknown): void;
  setUserId(id: string): void;
};

/** Does nothing, because the app brings no such kit. A native host that has one can put it here. */
export const crashReporter: CrashReporter = {
  recordError() {},
  setUserId() {},
};
