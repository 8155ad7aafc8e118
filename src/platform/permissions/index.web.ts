import type { Permissions } from './types';

export type { PermissionStatus } from './types';

/** A browser asks by itself, and shows what the person picks, not what the device holds. */
export const permissions: Permissions = {
  check: async () => 'granted',
  askForMedia: async () => [],
  openSettings: async () => {
    throw new Error('A page cannot open the settings of its browser');
  },
};
