import type { ApiEndpoints } from './types';

/**
 * One server for everything, as in development and tests. By default a page asks the server that it was loaded from.
 */
const server = process.env.EXPO_PUBLIC_API ?? globalThis.location?.origin ?? '';

/** The addresses that the build was made for. */
export const defaultEndpoints: ApiEndpoints = {
  gateEndpoint: process.env.EXPO_PUBLIC_GATE_ENDPOINT ?? `${server}/brel/v2`,
  rtpEndpoint: process.env.EXPO_PUBLIC_RTP_ENDPOINT ?? `${server}/socket.io`,
  logEndpoint: process.env.EXPO_PUBLIC_LOG_ENDPOINT ?? `${server}/brel/v2`,
};

/** The public web site. Each city has a subdomain of it. */
export const webSite = process.env.EXPO_PUBLIC_WEB_SITE ?? server;

/** What short links begin with. */
export const shortLinks = process.env.EXPO_PUBLIC_SHORT_LINKS ?? (webSite && `${webSite}/go/`);

/** Whom a customer calls whose city has no call centre. */
export const callCentrePhone = process.env.EXPO_PUBLIC_CALL_CENTRE ?? '+74950000000';

/** For addresses that the server sends without a scheme. A development server has no certificate. */
export const webScheme = webSite.startsWith('http:') ? 'http:' : 'https:';

/** The full address of a picture, which the server may send without a scheme. Empty if there is no picture. */
export const resolveUrlWithoutProtocol = (address: string | null | undefined): string =>
  address?.startsWith('//') ? webScheme + address : (address ?? '');

/** Adds a missing scheme to an address that somebody has written, and makes a page's connection a safe one. */
export const normalizeUri = (uri: string, scheme = webScheme): string =>
  uri.startsWith('//') ? scheme + uri : uri.replace(/^http:(?=\/\/)/, scheme);

/** The tiles of interactive maps, the service that draws still pictures of a place, and the one that finds addresses. */
export const mapTiles = process.env.EXPO_PUBLIC_MAP_TILES ?? `${server}/tiles/{z}/{x}/{y}.png`;
export const mapPictures = process.env.EXPO_PUBLIC_MAP_PICTURES ?? server;
export const mapSearch = process.env.EXPO_PUBLIC_MAP_SEARCH ?? `${server}/suggest`;

/** The web site with the maps, for people who want to go there. */
export const mapSite = process.env.EXPO_PUBLIC_MAP_SITE ?? server;
