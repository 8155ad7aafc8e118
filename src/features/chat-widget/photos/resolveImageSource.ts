import { normalizeUri } from '@core/endpoints';

/** For an address of the server or of a picture on this phone. */
export const resolveImageSource = (address: string) => ({ uri: normalizeUri(address) });
