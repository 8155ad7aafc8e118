/**
 * When npm is stopped by a signal, it doesn't pass the signal on, so its commands have to notice for themselves.
 */
export function whenNpmIsGone(stop: () => void): void {
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && stop(), 1000).unref();
}
