export { getApiConfig, initNativeEndpointsHelpers } from './apiConfig';
export {
  callCentrePhone,
  defaultEndpoints,
  mapPictures,
  mapSearch,
  mapSite,
  mapTiles,
  normalizeUri,
  resolveUrlWithoutProtocol,
  shortLinks,
  webScheme,
  webSite,
} from './defaultEndpoints';
export { setupApiConfigNativeEndpointsAccessors } from './hostEndpoints';
export { ownPages, readAddress, whereToOpen } from './ownPages';
export type { ApiConfig, ApiEndpoints } from './types';
export { useApiConfig, useSetApiEndpoints } from './useApiConfig';
