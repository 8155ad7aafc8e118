/** npm that is ended by a signal does not pass it on, so its commands watch for themselves. */
export function whenNpmIsGone(stop: () => void): void {
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && stop(), 1000).unref();
}
