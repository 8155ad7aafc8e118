import type { ApiEndpoints } from './types';

/**
 * One server for everything, as in development and tests. By default, a page uses the server it was loaded from.
 */
const server = process.env.EXPO_PUBLIC_API ?? globalThis.location?.origin ?? '';

/** The addresses from the build settings. */
export const defaultEndpoints: ApiEndpoints = {
  gateEndpoint: process.env.EXPO_PUBLIC_GATE_ENDPOINT ?? `${server}/brel/v2`,
  rtpEndpoint: process.env.EXPO_PUBLIC_RTP_ENDPOINT ?? `${server}/socket.io`,
  logEndpoint: process.env.EXPO_PUBLIC_LOG_ENDPOINT ?? `${server}/brel/v2`,
};

/** The public website. Each city has its own subdomain. */
export const webSite = process.env.EXPO_PUBLIC_WEB_SITE ?? server;

/** The start of short links. */
export const shortLinks = process.env.EXPO_PUBLIC_SHORT_LINKS ?? (webSite && `${webSite}/go/`);

/** The number to call in cities without a call centre. */
export const callCentrePhone = process.env.EXPO_PUBLIC_CALL_CENTRE ?? '+74950000000';

/** For addresses that the server sends without a scheme. A development server has no certificate. */
export const webScheme = webSite.startsWith('http:') ? 'http:' : 'https:';

/** A picture's full address, which the server may send without a scheme. Empty if there is no picture. */
export const resolveUrlWithoutProtocol = (address: string | null | undefined): string =>
  address?.startsWith('//') ? webScheme + address : (address ?? '');

/** Adds a missing scheme to an address that a person has typed, and upgrades a web page to https. */
export function normalizeUri(uri: string, scheme = webScheme.slice(0, -1)): string {
  if (uri.startsWith('//')) return `${scheme}:${uri}`;
  return scheme === 'https' ? uri.replace(/^http:(?=\/\/)/, 'https:') : uri;
}

/** The tiles of interactive maps, the service for static maps, and the one that finds addresses. */
export const mapTiles = process.env.EXPO_PUBLIC_MAP_TILES ?? `${server}/tiles/{z}/{x}/{y}.png`;
export const mapPictures = process.env.EXPO_PUBLIC_MAP_PICTURES ?? server;
export const mapSearch = process.env.EXPO_PUBLIC_MAP_SEARCH ?? `${server}/suggest`;

/** The map website, for opening a map outside the app. */
export const mapSite = process.env.EXPO_PUBLIC_MAP_SITE ?? server;
