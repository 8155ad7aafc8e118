import type { HeaderRecord } from './headerRecord';

export const CONSUMER_HEADER = 'x-brel-consumer';
export const CONSUMER_MOBILE = 'MOBILE';
export const UI_TYPE_HEADER_NAME = 'x-brel-ui-type';

/**
 * Sent with every request of the core. The platform is known when the app is built, so this doesn't need React
 * Native.
 */
export const commonAuthHeaders: HeaderRecord = {
  [CONSUMER_HEADER]: CONSUMER_MOBILE,
  [UI_TYPE_HEADER_NAME]: process.env.EXPO_OS!.toUpperCase(),
};

type HeadersGetter = () => HeaderRecord;
let commonGetter: HeadersGetter | undefined;

export function setCommonAuthRequestHeadersGetter(getter: HeadersGetter): void {
  commonGetter = getter;
}

/** Returns a function, because the getter's result changes while the app runs. */
export const getHeaders =
  (base: HeaderRecord = {}): HeadersGetter =>
  () => ({ ...base, ...commonGetter?.() });
