import { getEndpoints, isHostLinked, setEndpoints } from '@platform/host';
import { initNativeEndpointsHelpers } from './apiConfig';

/** Call it once, at the app's start. In a host without the token module, only this device knows other addresses. */
export function setupApiConfigNativeEndpointsAccessors(): void {
  if (isHostLinked) initNativeEndpointsHelpers(getEndpoints, setEndpoints);
}
