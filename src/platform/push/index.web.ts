import { getUniqueId } from '../device';
import { notifications } from '../notifications';
import type { Push } from './types';

/** Pages receive no push notifications. The fake token lets developers see who would get one. */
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
