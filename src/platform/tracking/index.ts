import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import { hasExpoModule } from '../host/hasExpoModule';
import { toStatus } from '../permissions/toStatus';
import type { Tracking } from './types';

const isAvailable = () =>
  Platform.OS === 'ios' &&
  Number.parseFloat(Platform.Version) >= 14.5 &&
  hasExpoModule('ExpoTrackingTransparency');

export const tracking: Tracking = {
  isAvailable,
  getPermission: async () => (isAvailable() ? toStatus(await getTrackingPermissionsAsync()) : 'unavailable'),
  askPermission: async () =>
    isAvailable() ? toStatus(await requestTrackingPermissionsAsync()) : 'unavailable',
  getAdvertisingId: () => (hasExpoModule('ExpoTrackingTransparency') ? getAdvertisingId() : null),
};
