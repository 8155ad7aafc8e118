/** Safari has none. */
const { requestIdleCallback } = globalThis as Partial<typeof globalThis>;

/** Runs `start` once the phone has nothing more urgent to do. Gives the way to end it, early or late. */
export function whenIdle(start: () => (() => void) | void): () => void {
  let isOver = false;
  let stop: (() => void) | void;
  const run = () => {
    if (!isOver) stop = start();
  };
  if (requestIdleCallback) requestIdleCallback(run);
  else setTimeout(run);
  return () => {
    isOver = true;
    stop?.();
  };
}
