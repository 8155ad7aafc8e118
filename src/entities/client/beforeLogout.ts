import { giveUpAfter } from '@core/waiting';

/** Milliseconds: whoever signs out does not wait longer for a server that may not answer. */
const PATIENCE = 5000;

const waiting = new Set<() => unknown>();

/** Keeps what has still to be sent in the customer's name from being sent too late. Returns what forgets it again. */
export function beforeLogout(send: () => unknown): () => void {
  waiting.add(send);
  return () => void waiting.delete(send);
}

export const sendWhatWaits = () => giveUpAfter(PATIENCE, Promise.all([...waiting].map((send) => send())));
