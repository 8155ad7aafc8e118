import { notifications } from '@platform/notifications';
import type { PermissionStatus } from '@platform/permissions';

/** Shows the system's permission dialog, if it can still be shown, and returns the answer. */
export async function requestNotificationsUniversal(): Promise<PermissionStatus> {
  const permission = await notifications.getPermission();
  if (permission !== 'denied') return permission;
  await notifications.askPermission();
  return notifications.getPermission();
}
