import { type NotificationPermission, notifications } from '@platform/notifications';

/** Lets the system ask the customer, if it still would, and gives the answer. */
export async function requestNotificationsUniversal(): Promise<NotificationPermission> {
  const permission = await notifications.getPermission();
  if (permission !== 'denied') return permission;
  await notifications.askPermission();
  return notifications.getPermission();
}
