import type { ApiEndpoints } from './types';

/** One server for all, as in development and tests. Without any setting a page asks the server that it came from. */
const server = process.env.EXPO_PUBLIC_API ?? globalThis.location?.origin ?? '';

/** The addresses that the build was made for. */
export const defaultEndpoints: ApiEndpoints = {
  gateEndpoint: process.env.EXPO_PUBLIC_GATE_ENDPOINT ?? `${server}/brel/v2`,
  rtpEndpoint: process.env.EXPO_PUBLIC_RTP_ENDPOINT ?? `${server}/socket.io`,
  logEndpoint: process.env.EXPO_PUBLIC_LOG_ENDPOINT ?? `${server}/brel/v2`,
};

/** The product's public web site. Each city's is on a host below it. */
export const webSite = process.env.EXPO_PUBLIC_WEB_SITE ?? server;

/** For addresses that the server gives without one. A development server has no certificate. */
export const webScheme = webSite.startsWith('http:') ? 'http:' : 'https:';

/** The whole address of a picture that the server gave with or without its scheme; an empty text if it gave none. */
export const resolveUrlWithoutProtocol = (address: string | null | undefined): string =>
  address?.startsWith('//') ? webScheme + address : (address ?? '');

/** Maps: the tiles of those that move, and the service that draws a still picture of a place. */
export const mapTiles = process.env.EXPO_PUBLIC_MAP_TILES ?? `${server}/tiles/{z}/{x}/{y}.png`;
export const mapPictures = process.env.EXPO_PUBLIC_MAP_PICTURES ?? server;
