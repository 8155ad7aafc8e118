import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';
import { Platform } from 'react-native';
import type { Routes } from '@libs/navigation';
import { Linking } from '@pages/main-page';

/** Addresses are never read: the app always starts with the first screen, which decides where to go. */
const inBrowsers = { enabled: true, getStateFromPath: () => undefined };

export const linking: LinkingOptions<Routes> = {
  ...Linking,
  ...(Platform.OS === 'web' && inBrowsers),
  // A screen's name is its address, so that the browser's back button works. Phones don't need it, but would otherwise
  // load the library's own function when the app starts.
  getPathFromState: (state) => `/${findFocusedRoute(state)?.name ?? ''}`,
};
