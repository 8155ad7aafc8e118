import type { LinkingOptions } from '@react-navigation/native';
import { webSite } from '@core/endpoints';
import type { Routes } from '@libs/navigation';
import { linkedScreens } from './linkedScreens';
import { getRoutesFromDeeplink } from './linkRoutes';

/**
 * The links that open the app. Navigation itself doesn't follow them, because they may have to wait until the customer
 * has signed in: see `useDeeplinkEffect`.
 */
export const Linking = {
  prefixes: ['rarazavi://', webSite.replace('://', '://*.')], // each city has its own subdomain
  enabled: false,
  config: { screens: linkedScreens },
  getStateFromPath: (path: string) => ({ routes: getRoutesFromDeeplink(path) }),
} satisfies LinkingOptions<Routes>;
