type Task = { at: number; run: () => void };
const longestWait = 2 ** 31 - 1; // a timer that waits longer ends at once

/**
 * The world's time, in milliseconds, and what is to happen in it. It is the machine's, unless a start is given: then the
 * clock stands, and only `pass` moves it.
 */
export function makeClock(start?: number) {
  let standsAt = start;
  let ahead = 0;
  let timer: NodeJS.Timeout | undefined;
  const tasks: Task[] = [];
  const now = () => standsAt ?? Date.now() + ahead;

  /** Each task finds the clock at its own time, and may add others that are due as well. */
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
    timer.unref(); // nobody has to wait for what a forgotten world was about to do
  }

  return {
    now,
    after(ms: number, run: () => void) {
      const at = now() + Math.round(ms);
      const place = tasks.findIndex((task) => task.at > at);
      tasks.splice(place < 0 ? tasks.length : place, 0, { at, run });
      waitForNext();
    },
    /** Moves the clock on, and does in their order what was to happen meanwhile. */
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
