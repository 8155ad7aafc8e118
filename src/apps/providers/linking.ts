import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';
import type { Routes } from '@libs/navigation';

/**
 * Uses a screen's name as its address, so that the browser's back button works. Addresses are written but never
 * read: the app always starts with the first screen, which decides where to go. The links that open the app are in
 * `src/pages/main-page/links/linkRoutes.ts`.
 */
export const linking: LinkingOptions<Routes> = {
  prefixes: ['rarazavi://'],
  getInitialURL: () => null, // otherwise phones draw nothing until the system has responded
  getStateFromPath: () => undefined,
  getPathFromState: (state) => `/${findFocusedRoute(state)?.name ?? ''}`,
};
