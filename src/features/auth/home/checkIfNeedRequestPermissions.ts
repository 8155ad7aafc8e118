import { notifications } from '@platform/notifications';
import { tracking } from '@platform/tracking';

/** Whether there is any permission that the system can still ask for. */
export async function checkIfNeedRequestPermissions(): Promise<boolean> {
  const statuses = [await notifications.getPermission(), await tracking.getPermission()];
  return statuses.includes('denied');
}
