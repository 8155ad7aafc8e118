import type { Attribution } from './types';

/** A no-op, because the app includes no attribution SDK. A native host that has one can connect it here. */
export const attribution: Attribution = { getUid: async () => null };
