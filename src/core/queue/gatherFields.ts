// The fields added to an entry after it is stored: the app, the device, the customer, the screen.
import { deepMerge } from '../deepMerge';
import { wait } from '../waiting';

export type Fetcher<Context, Fields extends object> = (context: Context) => Promise<Fields>;
type Attempt = () => Promise<object>;

type Tries = {
  attempts: number;
  /** Milliseconds to wait after a failure, given the number of attempts left. */
  pause: (left: number) => number;
  giveUp: () => void;
};

/** Resolves to an empty record if every attempt fails: a missing fact must not hold up the entry. */
export async function tryRepeatedly(attempt: Attempt, { attempts, pause, giveUp }: Tries): Promise<object> {
  for (let left = attempts - 1; left >= 0; left -= 1) {
    try {
      return await attempt();
    } catch {
      const ms = pause(left);
      if (ms > 0) await wait(ms);
    }
  }
  giveUp();
  return {};
}

/** Runs all fetchers at once and merges their results in the fetchers' order, so that later ones win. */
export async function gatherFields<Context>(
  fetchers: Fetcher<Context, object>[],
  context: Context,
  { owner, retry }: { owner: string; retry: (attempt: Attempt) => Promise<object> },
): Promise<object | undefined> {
  try {
    const answers = await Promise.all(fetchers.map((fetcher) => retry(() => fetcher(context))));
    return answers.reduce(deepMerge, {});
  } catch (error) {
    console.warn(`Fetchers error on ${owner}:`, error);
    return undefined;
  }
}
