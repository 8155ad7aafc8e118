import { APP_NAME, APP_VER } from '@core/app-info';
import { describeDevice } from '@platform/device';
import { getAccountQueries, readCached } from './accountQueries';
import type { LogFetcher } from './types';

const noContext = () => new Error('No fetcher context');

export const appIdFetcher: LogFetcher = async () => ({
  velto: {
    client: {
      application: { type: describeDevice().system.toUpperCase(), name: APP_NAME, version: APP_VER },
    },
  },
});

/** Only reads the cache: a log entry must not cause requests. */
export const baseFetcher: LogFetcher = async ({ queryClient }) => {
  if (!queryClient) throw noContext();
  const queries = getAccountQueries();
  const account = readCached(queryClient, queries?.account);
  const city = readCached(queryClient, queries?.ipPlace)?.geoCity;
  const { name, system, platformVersion } = describeDevice();
  return {
    user_agent: { device: { name }, os: { name: system, version: platformVersion } },
    user: { id: account?.client?.id, roles: [account?.type] },
    geo: { name: city?.id, country: city?.uId },
    client: { geo: { name: account?.client?.geoCityId } },
  };
};

export const routeFetcher: LogFetcher = async (context) => {
  if (Object.keys(context).length === 0) throw noContext();
  return { velto: { page: { type: context.navigationContainer?.getCurrentRoute()?.name } } };
};
