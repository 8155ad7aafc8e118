import { request } from '@platform/network';

/** Only contains the response's status: errors are logged, and the request may contain secrets. */
export class CollectorError extends Error {
  override name = 'CollectorError';
  constructor(readonly code: number) {
    super(`The collector answered with status ${code}`);
  }
}

/** With these statuses the batch is to blame: it is unreadable, too large, of the wrong type or not allowed. */
const blaming = new Set([400, 413, 415, 422]);

/** Any other response is the collector's fault, and it may accept the same batch later. */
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
