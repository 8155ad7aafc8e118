import { request } from '@platform/network';

/** Holds only the answer's status: errors are logged, and the request may contain secrets. */
export class CollectorError extends Error {
  override name = 'CollectorError';
  constructor(readonly code: number) {
    super(`The collector answered with status ${code}`);
  }
}

/** What these statuses blame is in the batch: unreadable, too large, of a wrong type, not allowed. */
const blaming = new Set([400, 413, 415, 422]);

/** With any other answer the fault is the collector's, and the same batch may pass later. */
export const isRefusedForGood = (error: unknown): boolean =>
  error instanceof CollectorError && blaming.has(error.code);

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
