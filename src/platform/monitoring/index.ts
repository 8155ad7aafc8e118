export type Monitoring = {
  start(key: string): void;
  setScreenName(name: string): void;
  setUserId(id: string): void;
  event(name: string, payload?: object): void;
  /** Leaves the view out of recordings of the screen. Give it as a `ref`. */
  markSensitive: (view: unknown) => void;
};

/** Does nothing, because the app brings no such kit. A native host that has one can put it here. */
export const monitoring: Monitoring = {
  start() {},
  setScreenName() {},
  setUserId() {},
  event() {},
  markSensitive() {},
};
