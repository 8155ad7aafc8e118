export type CrashReporter = {
  recordError(error: unknown): void;
  setUserId(id: string): void;
};

/** Reports nothing: the app brings no such kit. A host that has one of its own puts it here. */
export const crashReporter: CrashReporter = {
  recordError() {},
  setUserId() {},
};
