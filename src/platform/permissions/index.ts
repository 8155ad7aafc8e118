import { getCameraPermissionsAsync, getMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import { mediaPermissions } from './mediaPermissions';
import { toStatus } from './toStatus';
import type { Permissions, PermissionStatus } from './types';

export type { PermissionStatus } from './types';

const onAndroid = {
  camera: PermissionsAndroid.PERMISSIONS.CAMERA,
  photos: PermissionsAndroid.PERMISSIONS.READ_EXTERNAL_STORAGE,
} as const;
const onIos = { camera: getCameraPermissionsAsync, photos: getMediaLibraryPermissionsAsync };

const statuses: Record<string, PermissionStatus> = { granted: 'granted', never_ask_again: 'blocked' };

export const permissions: Permissions = {
  async check(permission) {
    if (Platform.OS === 'android')
      return (await PermissionsAndroid.check(onAndroid[permission])) ? 'granted' : 'denied';
    return toStatus(await onIos[permission]());
  },
  async askForMedia() {
    if (Platform.OS !== 'android') return [];
    const wanted = mediaPermissions(Platform.Version);
    const answers = await PermissionsAndroid.requestMultiple([...wanted]);
    return wanted.map((name) => statuses[answers[name]] ?? 'denied');
  },
  async askForLocation() {
    if (Platform.OS !== 'android') return toStatus(await requestForegroundPermissionsAsync());
    const { ACCESS_FINE_LOCATION: exact, ACCESS_COARSE_LOCATION: rough } = PermissionsAndroid.PERMISSIONS;
    // Android 12 and newer ignore requests for the exact location alone.
    return statuses[(await PermissionsAndroid.requestMultiple([exact, rough]))[exact]] ?? 'denied';
  },
  openSettings: () => Linking.openSettings(),
};
