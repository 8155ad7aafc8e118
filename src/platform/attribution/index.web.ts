import { getUniqueId } from '../device';
import type { Attribution } from './types';

/** A browser has no kit either. This one lets a developer see what depends on it. */
export const attribution: Attribution = { getUid: getUniqueId };
