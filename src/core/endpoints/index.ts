export { getApiConfig, initNativeEndpointsHelpers } from './apiConfig';
export {
  callCentrePhone,
  defaultEndpoints,
  mapPictures,
  mapSearch,
  mapTiles,
  resolveUrlWithoutProtocol,
  webSite,
} from './defaultEndpoints';
export { setupApiConfigNativeEndpointsAccessors } from './hostEndpoints';
export type { ApiConfig, ApiEndpoints } from './types';
export { useApiConfig, useSetApiEndpoints } from './useApiConfig';
