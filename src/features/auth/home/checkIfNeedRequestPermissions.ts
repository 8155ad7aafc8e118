import { notifications } from '@platform/notifications';
import { tracking } from '@platform/tracking';

/** Whether there is anything left that the system would still ask the customer. */
export async function checkIfNeedRequestPermissions(): Promise<boolean> {
  const statuses = [await notifications.getPermission(), await tracking.getPermission()];
  return statuses.includes('denied');
}
