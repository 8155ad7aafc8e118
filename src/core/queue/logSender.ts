import { request } from '@platform/network';

/** Holds only the answer's status: errors are logged, and the request may contain secrets. */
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

/** Resolves when the collector has accepted the batch. */
export async function logSender<Item>(
  url: string,
  batch: Item[],
  buildBody: (batch: Item[]) => string,
): Promise<void> {
  const { ok, status } = await request(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: buildBody(batch),
  });
  if (!ok) throw new CollectorError(status);
}
