import type { HeaderRecord } from './headerRecord';

export const CONSUMER_HEADER = 'x-brel-consumer';
export const CONSUMER_MOBILE = 'MOBILE';
export const UI_TYPE_HEADER_NAME = 'x-brel-ui-type';

/** What every request of the core carries. The build knows its platform, so this needs no React Native. */
export const commonAuthHeaders: HeaderRecord = {
  [CONSUMER_HEADER]: CONSUMER_MOBILE,
  [UI_TYPE_HEADER_NAME]: process.env.EXPO_OS!.toUpperCase(),
};

type HeadersGetter = () => HeaderRecord;
let commonGetter: HeadersGetter | undefined;

export function setCommonAuthRequestHeadersGetter(getter: HeadersGetter): void {
  commonGetter = getter;
}

/** Returns a function, because the getter's answer changes while the app runs. */
export const getHeaders =
  (base: HeaderRecord = {}): HeadersGetter =>
  () => ({ ...base, ...commonGetter?.() });
