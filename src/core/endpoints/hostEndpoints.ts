import { getEndpoints, setEndpoints } from '@platform/host';
import { initNativeEndpointsHelpers } from './apiConfig';

/** Call it once, at the app's start. */
export const setupApiConfigNativeEndpointsAccessors = (): void =>
  initNativeEndpointsHelpers(getEndpoints, setEndpoints);
