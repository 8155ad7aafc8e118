import { normalizeUri } from '@core/endpoints';

/** Accepts an address on the server, or that of a picture on this phone. */
export const resolveImageSource = (address: string) => ({ uri: normalizeUri(address) });
