// The two services that send notifications, and how to register this phone with each.
import type { QueryClient } from '@tanstack/react-query';
import { Platform } from 'react-native';
import type { Given, MutationHook } from '@core/gql/operationHooks';
import { getAppsFlyerUid } from '@entities/device-identifiers';
import { notifications } from '@platform/notifications';
import { useMarketingDeviceLoginMutation } from '../push/DeviceLogin.generated';
import { generatePushsenderHash, pushSenderKey } from '../push/pushsenderHash';
import { usePushNotificationsLoginMutation } from './api/PushNotificationsLogin.generated';
import { usePushNotificationsLogoutMutation } from './api/PushNotificationsLogout.generated';
import { APP_NAME_FOR_NOTIFICATIONS, APP_NATIVE_VERSION } from './appIdentifiers';

/** They take a push token and reject if the request fails, which the query client has already reported. */
export type Handlers = Record<'login' | 'logout', (token: string) => Promise<unknown>>;

/** Runs a mutation outside a component. */
const run = <Data, Variables>(
  queryClient: QueryClient,
  mutation: MutationHook<Data, Variables>,
  variables: Given<Variables>,
) =>
  queryClient
    .getMutationCache()
    .build(queryClient, {
      mutationKey: mutation.getKey(),
      mutationFn: (given: Given<Variables>) => mutation.fetcher(given)(),
    })
    .execute(variables);

export const makeOrderHandlers = (queryClient: QueryClient): Handlers => ({
  login: (token) =>
    run(queryClient, usePushNotificationsLoginMutation, {
      app: APP_NAME_FOR_NOTIFICATIONS,
      appVersion: APP_NATIVE_VERSION,
      token,
    }),
  logout: (token) => run(queryClient, usePushNotificationsLogoutMutation, { token }),
});

export function makeMarketingHandlers(queryClient: QueryClient): Handlers {
  async function deviceLogin(token: string, optIn: 0 | 1) {
    const appsFlyerUid = await getAppsFlyerUid();
    if (!appsFlyerUid) throw new Error("Couldn't get appsflyeruid");
    const permission = await notifications.getPermission();
    return run(queryClient, useMarketingDeviceLoginMutation, {
      token,
      appsFlyerUid,
      hash: generatePushsenderHash(appsFlyerUid, pushSenderKey),
      deviceDateAndTime: new Date().toDateString(),
      deviceType: Platform.OS,
      optIn,
      optInSys: permission === 'granted' ? 1 : 0,
      timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
      version: APP_NATIVE_VERSION,
    });
  }
  return { login: (token) => deviceLogin(token, 1), logout: (token) => deviceLogin(token, 0) };
}
