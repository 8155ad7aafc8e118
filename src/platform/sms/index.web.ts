import type { SmsReader } from './types';

/** A browser shows no messages to a page. */
export const smsReader: SmsReader = { listen: () => () => {} };
