/** A boolean that can be read at any time and watched for changes. */
export type Flag = {
  get: () => boolean;
  /** Calls back on every change. Returns a function that stops watching. */
  watch: (listener: (value: boolean) => void) => () => void;
};

export function makeFlag(value: boolean): Flag & { set: (next: boolean) => void } {
  const listeners = new Set<(value: boolean) => void>();
  return {
    get: () => value,
    set(next) {
      if (next === value) return;
      value = next;
      for (const listener of listeners) listener(next);
    },
    watch(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

type Fits = (value: boolean) => boolean;

/**
 * Calls back once, with the first value that fits, which may be the current one. Returns a function that stops
 * waiting.
 */
export function onceFlag(flag: Flag, fits: Fits, call: (value: boolean) => void): () => void {
  if (fits(flag.get())) {
    call(flag.get());
    return () => {};
  }
  const stop = flag.watch((value) => {
    if (!fits(value)) return;
    stop();
    call(value);
  });
  return stop;
}

export const promisifyStore = (flag: Flag, fits: Fits): Promise<boolean> =>
  new Promise((done) => void onceFlag(flag, fits, done));
