// Where the app finds its servers: first from the native host, then from this device's storage, then from the build
// settings.
import { keyValue } from '@platform/storage';
import { defaultEndpoints } from './defaultEndpoints';
import type { ApiConfig, ApiEndpoints } from './types';

export const API_CONFIG_KEY = 'vovero_rn_api_config';

type HostGetter = () => Promise<unknown>;
type HostSetter = (endpoints: ApiEndpoints) => void;
let hostGetter: HostGetter | undefined;
let hostSetter: HostSetter | undefined;

export function initNativeEndpointsHelpers(getter: HostGetter, setter: HostSetter): void {
  hostGetter = getter;
  hostSetter = setter;
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Fills in missing addresses from the build settings. */
function completed(given: unknown): ApiEndpoints {
  const record = isRecord(given) ? given : {};
  const base = (name: keyof ApiEndpoints) => (isText(record[name]) ? record[name] : defaultEndpoints[name]);
  return {
    gateEndpoint: base('gateEndpoint'),
    rtpEndpoint: base('rtpEndpoint'),
    logEndpoint: base('logEndpoint'),
  };
}

const toApiConfig = ({ gateEndpoint, rtpEndpoint, logEndpoint }: ApiEndpoints): ApiConfig => ({
  gateEndpoint,
  rtpEndpoint,
  gqlApi: `${gateEndpoint}/graphql`,
  logEndpoint: `${logEndpoint}/clientLogger`,
  analyticsEndpoint: `${gateEndpoint}/analytics`,
});

const builtIn = toApiConfig(defaultEndpoints);

/**
 * Without a gateway the app could show nothing, and without a socket nothing new. A bad record would still be there
 * after a restart.
 */
const isUsable = (record: unknown): record is ApiConfig =>
  isRecord(record) && isText(record.gateEndpoint) && isText(record.gqlApi) && isText(record.rtpEndpoint);

/** Called for every request, so that a change applies to the next one. */
export async function getApiConfig(): Promise<ApiConfig> {
  try {
    const fromHost = (await hostGetter?.()) ?? null;
    if (fromHost !== null) return toApiConfig(completed(fromHost));
    const stored: unknown = JSON.parse((await keyValue.get(API_CONFIG_KEY)) ?? 'null');
    if (isUsable(stored))
      return isText(stored.logEndpoint) ? stored : { ...stored, logEndpoint: builtIn.logEndpoint };
  } catch {
    // Whatever fails here, the app still needs servers, if only to report the failure.
  }
  return builtIn;
}

/** Returns undefined if the endpoints could not be saved. */
export async function setApiConfig(given: ApiEndpoints): Promise<ApiConfig | undefined> {
  try {
    const endpoints = completed(given);
    const config = toApiConfig(endpoints);
    await keyValue.set(API_CONFIG_KEY, JSON.stringify(config));
    hostSetter?.(endpoints);
    return config;
  } catch {
    return undefined;
  }
}
