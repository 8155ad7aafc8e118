import { PermissionStatus, requestForegroundPermissionsAsync } from 'expo-location';
import type { Permissions } from './types';

export type { PermissionStatus } from './types';

/** Browsers ask for access to files themselves, and only give the app what the customer picks. */
export const permissions: Permissions = {
  check: async () => 'granted',
  askForMedia: async () => [],
  async askForLocation() {
    const { status } = await requestForegroundPermissionsAsync();
    return status === PermissionStatus.GRANTED ? 'granted' : 'denied';
  },
  openSettings: async () => {
    throw new Error('A page cannot open the settings of its browser');
  },
};
