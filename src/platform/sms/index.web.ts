import type { SmsReader } from './types';

/** Pages can't read text messages. */
export const smsReader: SmsReader = { listen: () => () => {} };
