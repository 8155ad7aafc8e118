import { addPushTokenListener, getDevicePushTokenAsync, requestPermissionsAsync } from 'expo-notifications';
import type { Push } from './types';

export const push: Push = {
  configure({ onRegister, onRegistrationError }) {
    let isOver = false;
    const subscription = addPushTokenListener(({ data }) => onRegister(data as string));
    // The listener above also receives this token.
    getDevicePushTokenAsync().catch((error: unknown) => {
      if (!isOver) onRegistrationError(error);
    });
    return () => {
      isOver = true;
      subscription.remove();
    };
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
