// Whether this device has been asked for permission to send notifications. These flags are never removed.
import { notifications } from '@platform/notifications';
import { keyValue } from '@platform/storage';

const OBTAINED = 'notification_permissions_obtained';
const OBTAINED_AFTER_ZOZ = 'notification_permissions_obtained_after_ZOZ';

export const setNotificationPermissionsRequested = () => keyValue.set(OBTAINED, 'true');
export const setNotificationPermissionsRequestedAfterZOZ = () => keyValue.set(OBTAINED_AFTER_ZOZ, 'true');

/** True for customers who were already signed in when they moved from the previous app, and so were never asked. */
export async function needToRequestPermissionsAfterZOZ(): Promise<boolean> {
  if ((await keyValue.get(OBTAINED)) || (await keyValue.get(OBTAINED_AFTER_ZOZ))) return false;
  return (await notifications.getPermission()) === 'denied';
}
