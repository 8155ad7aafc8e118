import type { Tracking } from './types';

export const tracking: Tracking = {
  isAvailable: () => false,
  getPermission: async () => 'unavailable',
  askPermission: async () => 'unavailable',
  getAdvertisingId: () => null,
};
