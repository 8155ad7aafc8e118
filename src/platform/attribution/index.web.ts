import { getUniqueId } from '../device';
import type { Attribution } from './types';

/** Browsers have no attribution SDK either. This ID lets developers see what depends on it. */
export const attribution: Attribution = { getUid: getUniqueId };
