import { request } from '@platform/network';

/** Holds the answer's status and nothing of the request: errors are logged. */
export class CollectorError extends Error {
  override name = 'CollectorError';
  constructor(readonly code: number) {
    super(`The collector answered with status ${code}`);
  }
}

/** Not signed in, too slow, too many requests: the same batch may pass later. */
const passing = new Set([401, 408, 429]);

export const isRefusedForGood = (error: unknown): boolean =>
  error instanceof CollectorError && error.code >= 400 && error.code < 500 && !passing.has(error.code);

/** A request that is never answered must not hold up the queue. */
const timeLimit = 30_000;

/** Resolves when the collector has accepted the batch. */
export async function logSender<Item>(
  url: string,
  batch: Item[],
  buildBody: (batch: Item[]) => string,
): Promise<void> {
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), timeLimit);
  try {
    const { ok, status } = await request(url, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: buildBody(batch),
      signal: call.signal,
    });
    if (!ok) throw new CollectorError(status);
  } finally {
    clearTimeout(timer);
  }
}
