import { giveUpAfter } from '@core/waiting';

/** In milliseconds. Signing out doesn't wait longer than this for a server that may not respond. */
const PATIENCE = 5000;

const waiting = new Set<() => unknown>();

/**
 * Registers something that still has to be sent on the customer's behalf, so that signing out sends it first.
 * Returns a function that unregisters it.
 */
export function beforeLogout(send: () => unknown): () => void {
  waiting.add(send);
  return () => void waiting.delete(send);
}

export const sendWhatWaits = () => giveUpAfter(PATIENCE, Promise.all([...waiting].map((send) => send())));
