import type { HostAppModule, HostTokenModule } from './types';

const nothing = () => {};
const none = async () => null;

/** A browser has no host: nothing is kept, and nobody came from another app. */
export const tokenModule: HostTokenModule = {
  obtainToken: none,
  saveToken: nothing,
  deleteToken: nothing,
  getEndpoints: none,
  setEndpoints: nothing,
  getNotificationsToken: none,
  getNotificationsStatuses: none,
  setNotificationsStatuses: nothing,
  isForcedTransitionFromZOZ: async () => false,
  setFinishedForcedTransitionFromZOZ: nothing,
};
export const isHostLinked = true;

export const appModule: HostAppModule = { reloadAppBundle: () => location.reload() };
