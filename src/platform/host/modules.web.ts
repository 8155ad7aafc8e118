import type { HostAppModule, HostTokenModule } from './types';

const nothing = () => {};
const none = async () => null;

/** Browsers have no host: nothing is stored, and nobody has come from another app. */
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
