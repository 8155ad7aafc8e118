import { findFocusedRoute, type LinkingOptions, type ParamListBase } from '@react-navigation/native';

/**
 * Each screen has its name for an address, so that the browser's "back" goes back in the app. A start always begins at
 * the beginning, whatever the address says: the first screen decides where it leads.
 */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: ['rarazavi://'],
  getInitialURL: () => null, // otherwise phones draw nothing until the system has told it
  getStateFromPath: () => undefined,
  getPathFromState: (state) => `/${findFocusedRoute(state)?.name ?? ''}`,
};
