import { APP_NAME, APP_VER } from '@core/app-info';
import { fetchOnce, getAccountQueries } from '@core/logger';
import { describeDevice, getCarrier, getInstallTime, getUniqueId } from '@platform/device';
import type { AnalyticsFetcher } from './eventQueue';

/** The data about the device, app, customer and location that every event contains. */
export const frontBaseFetcher: AnalyticsFetcher = async ({ queryClient }) => {
  if (!queryClient) throw new Error('No fetcher context');
  const queries = getAccountQueries();
  const [uid, carrier, installTime, account, ipPlace] = await Promise.all([
    getUniqueId(),
    getCarrier(),
    getInstallTime(),
    fetchOnce(queryClient, queries?.account),
    fetchOnce(queryClient, queries?.ipPlace),
  ]);
  const client = account?.client;
  const cityId = client ? client.geoCityId : ipPlace?.geoCity?.id;
  const city = cityId ? await fetchOnce(queryClient, queries?.city(cityId)) : undefined;
  const device = describeDevice();
  return {
    uid,
    appsflyer_device_id: 'unknown',
    first_start: false,
    install_time: installTime && installTime / 1000,
    os_version: device.systemVersion,
    device_brand: device.brand,
    device_model: device.model,
    carrier,
    app: APP_NAME,
    app_ver: APP_VER,
    platform: device.system,
    kk_id: client?.id,
    client_has_photo: Boolean(client?.avatar),
    user_gity_id: cityId,
    user_country_id: city?.uId,
    ip_implied_user_country_id: ipPlace?.geoIp.country,
    client_event_time: Date.now(),
  };
};
