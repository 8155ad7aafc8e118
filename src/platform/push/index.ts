import { addPushTokenListener, getDevicePushTokenAsync, requestPermissionsAsync } from 'expo-notifications';
import type { Push } from './types';

export const push: Push = {
  configure({ onRegister, onRegistrationError }) {
    const subscription = addPushTokenListener(({ data }) => onRegister(data as string));
    getDevicePushTokenAsync().then(({ data }) => onRegister(data as string), onRegistrationError);
    return () => subscription.remove();
  },
  async requestPermissions() {
    const { granted, ios } = await requestPermissionsAsync();
    // Android gives one answer for all three.
    return {
      alert: ios?.allowsAlert ?? granted,
      badge: ios?.allowsBadge ?? granted,
      sound: ios?.allowsSound ?? granted,
    };
  },
};
