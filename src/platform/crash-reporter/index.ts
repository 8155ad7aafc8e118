type CrashReporter = {
  recordError(error: unknown): void;
  setUserId(id: string): void;
};

/** A no-op, because the app includes no crash reporting SDK. A native host that has one can connect it here. */
export const crashReporter: CrashReporter = {
  recordError() {},
  setUserId() {},
};
