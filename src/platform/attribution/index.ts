import type { Attribution } from './types';

/** Does nothing, because the app brings no such kit. A native host that has one can put it here. */
export const attribution: Attribution = { getUid: async () => null };
