import { getUniqueId } from '../device';
import { notifications } from '../notifications';
import type { Push } from './types';

/** No push reaches the page. Its made-up token lets a developer see who would be sent one. */
export const push: Push = {
  configure({ onRegister, onRegistrationError }) {
    getUniqueId().then((id) => onRegister(`browser-${id}`), onRegistrationError);
    return () => {};
  },
  async requestPermissions() {
    const isGranted = await notifications.askPermission();
    return { alert: isGranted, badge: isGranted, sound: isGranted };
  },
};
