import { getEndpoints, setEndpoints } from '@platform/host';
import { initNativeEndpointsHelpers } from './apiConfig';

/** Once, at the app's start. */
export const setupApiConfigNativeEndpointsAccessors = (): void =>
  initNativeEndpointsHelpers(getEndpoints, setEndpoints);
