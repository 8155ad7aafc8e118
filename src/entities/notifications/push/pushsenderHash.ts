import { md5Hex } from '@core/md5';

/** Shows the push-sender that a request comes from the app. Never show or log it; its hash may be seen. */
export const pushSenderKey = process.env.EXPO_PUBLIC_PUSHSENDER_KEY ?? '';

export const generatePushsenderHash = (uid: string, key: string): string => md5Hex(uid + key);
