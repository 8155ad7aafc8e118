import { notifications } from '@platform/notifications';
import type { PermissionStatus } from '@platform/permissions';

/** Lets the system ask the customer, if it still can, and returns the answer. */
export async function requestNotificationsUniversal(): Promise<PermissionStatus> {
  const permission = await notifications.getPermission();
  if (permission !== 'denied') return permission;
  await notifications.askPermission();
  return notifications.getPermission();
}
