/**
 * Returns a function that runs one task at a time, in the order of its calls. A failure doesn't stop the next task.
 */
export function takeTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>): Promise<Result> => {
    const done = last.then(work, work);
    last = done;
    return done;
  };
}
