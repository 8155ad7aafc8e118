export const wait = (ms: number): Promise<void> => new Promise((done) => void setTimeout(done, ms));

/**
 * Milliseconds until the next attempt. The delay increases each time and is randomised, so that clients don't all
 * retry at once.
 */
export const growingPause = (tries: number, longest: number): number =>
  Math.min(1000 * 2 ** tries, longest) * (0.5 + Math.random() / 2);

/** For work that can't be aborted: resolves to undefined if it takes longer than `ms`. */
export async function giveUpAfter<Result>(ms: number, work: Promise<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>((done) => {
    timer = setTimeout(() => done(undefined), ms);
  });
  return Promise.race([work, late]).finally(() => clearTimeout(timer));
}
