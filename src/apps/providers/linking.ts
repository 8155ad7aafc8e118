import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';
import type { Routes } from '@libs/navigation';

/**
 * A screen's name is its address, which makes the browser's back button work. Addresses are written, but never read:
 * every start begins with the first screen, which decides where to go.
 */
export const linking: LinkingOptions<Routes> = {
  prefixes: ['rarazavi://'],
  getInitialURL: () => null, // otherwise phones draw nothing until the system has answered
  getStateFromPath: () => undefined,
  getPathFromState: (state) => `/${findFocusedRoute(state)?.name ?? ''}`,
};
