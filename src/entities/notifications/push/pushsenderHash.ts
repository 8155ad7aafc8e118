import { md5Hex } from '@core/md5';

/** Proves to the push-sender that a request comes from the app. Never show or log it. Its hash isn't secret. */
export const pushSenderKey = process.env.EXPO_PUBLIC_PUSHSENDER_KEY ?? '';

export const generatePushsenderHash = (uid: string, key: string): string => md5Hex(uid + key);
