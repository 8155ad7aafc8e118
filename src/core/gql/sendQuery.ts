import { abortAfter } from '@platform/network';

/** In milliseconds. Somebody may be waiting in front of a skeleton, and should be offered to try again. */
const LIMIT = 30_000;

/** Sends a query, which fails if there is no response in time. `caller` can abort it earlier. */
export const sendQuery = <Data>(
  send: (signal: AbortSignal) => Promise<Data>,
  caller?: AbortSignal,
): Promise<Data> => abortAfter(LIMIT, send, caller);
