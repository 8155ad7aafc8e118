import type { Attribution } from './types';

/** Knows no installation: the app brings no such kit. A host that has one of its own puts it here. */
export const attribution: Attribution = { getUid: async () => null };
