export type Monitoring = {
  start(key: string): void;
  setScreenName(name: string): void;
  setUserId(id: string): void;
  event(name: string, payload?: object): void;
  /** Hides the view in screen recordings. Pass it as a `ref`. */
  markSensitive: (view: unknown) => void;
};

/** A no-op, because the app includes no monitoring SDK. A native host that has one can connect it here. */
export const monitoring: Monitoring = {
  start() {},
  setScreenName() {},
  setUserId() {},
  event() {},
  markSensitive() {},
};

/** Give this as a `ref`: React Compiler would take `monitoring.markSensitive` there for the value of a ref. */
export const markSensitive: Monitoring['markSensitive'] = (view) => monitoring.markSensitive(view);
