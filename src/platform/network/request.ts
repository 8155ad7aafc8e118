// Makes sure every request ends. By default, iOS waits a minute for a response and Android waits forever.
import type { Request } from './types';

/** In milliseconds. */
const LIMIT = 60_000;
/** Uploading a photo can take minutes on a slow network, and we can't tell whether it is still making progress. */
const UPLOAD_LIMIT = 10 * LIMIT;

const noNetwork = (cause: unknown) => new TypeError('Network request failed', { cause });

/** Aborts the request after `ms`. It then fails as if there were no network. */
export async function abortAfter<Result>(
  ms: number,
  send: (signal: AbortSignal) => Promise<Result>,
  /** Can abort the request earlier. */
  caller?: AbortSignal | null,
): Promise<Result> {
  const limit = new AbortController();
  const abort = () => limit.abort();
  if (caller?.aborted) abort();
  caller?.addEventListener('abort', abort);
  let isLate = false;
  const timer = setTimeout(() => {
    isLate = true;
    abort();
  }, ms);
  try {
    return await send(limit.signal);
  } catch (error) {
    throw isLate ? noNetwork(error) : error;
  } finally {
    clearTimeout(timer);
  }
}

export const request: Request = (address, init) =>
  abortAfter(
    init?.body instanceof FormData ? UPLOAD_LIMIT : LIMIT,
    (signal) =>
      fetch(address, { ...init, signal }).catch((error: unknown) => {
        // The message differs between browsers and phones, but it is always a TypeError.
        throw error instanceof TypeError ? noNetwork(error) : error;
      }),
    init?.signal,
  );
