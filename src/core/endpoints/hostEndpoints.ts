import { getEndpoints, isHostLinked, setEndpoints } from '@platform/host';
import { initNativeEndpointsHelpers } from './apiConfig';

/**
 * Call it once when the app starts. If the host has no token module, custom addresses are only stored on this
 * device.
 */
export function setupApiConfigNativeEndpointsAccessors(): void {
  if (isHostLinked) initNativeEndpointsHelpers(getEndpoints, setEndpoints);
}
