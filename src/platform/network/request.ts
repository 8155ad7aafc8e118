// Every request ends. By itself iOS would wait a minute for an answer, and Android for ever.
import type { Request } from './types';

/** Milliseconds. */
const LIMIT = 60_000;
/** A photo may take minutes where the network is slow, and nothing tells whether it still moves. */
const UPLOAD_LIMIT = 10 * LIMIT;

const noNetwork = (cause: unknown) => new TypeError('Network request failed', { cause });

/** Runs a request whose signal aborts it after `ms`. It then fails as it would without a network. */
export async function abortAfter<Result>(
  ms: number,
  send: (signal: AbortSignal) => Promise<Result>,
  /** Aborts it earlier. */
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
        // Browsers and phones each word this failure differently, but it is always a TypeError.
        throw error instanceof TypeError ? noNetwork(error) : error;
      }),
    init?.signal,
  );
