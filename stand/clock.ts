type Task = { at: number; run: () => void };
const longestWait = 2 ** 31 - 1; // a longer timer would fire immediately

/**
 * The world's clock, in milliseconds, and its scheduled tasks. It follows the computer's time, unless a start is
 * given: then it stands still until `pass` moves it.
 */
export function makeClock(start?: number) {
  let standsAt = start;
  let ahead = 0;
  let timer: NodeJS.Timeout | undefined;
  const tasks: Task[] = [];
  const now = () => standsAt ?? Date.now() + ahead;

  /** Each task sees the time it was scheduled for, and may schedule others that are also due. */
  function runUntil(time: number) {
    const before = standsAt;
    for (let [next] = tasks; next && next.at <= time; [next] = tasks) {
      tasks.shift();
      standsAt = next.at;
      next.run();
    }
    standsAt = before;
  }
  function waitForNext() {
    clearTimeout(timer);
    const [next] = tasks;
    if (!next || standsAt !== undefined) return;
    const wait = () => {
      runUntil(now());
      waitForNext();
    };
    timer = setTimeout(wait, Math.min(longestWait, next.at - now()));
    timer.unref(); // the process doesn't need to wait for a discarded world
  }

  return {
    now,
    after(ms: number, run: () => void) {
      const at = now() + Math.round(ms);
      const place = tasks.findIndex((task) => task.at > at);
      tasks.splice(place < 0 ? tasks.length : place, 0, { at, run });
      waitForNext();
    },
    /** Moves the clock forward, and runs everything due in the meantime in order. */
    pass(ms: number) {
      const time = now() + ms;
      runUntil(time);
      if (standsAt === undefined) ahead += ms;
      else standsAt = time;
      waitForNext();
      return time;
    },
  };
}

export type Clock = ReturnType<typeof makeClock>;
