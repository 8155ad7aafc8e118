// What the native app that this one replaces has left with the host.
import { getNotificationsStatus, getNotificationsToken, isHostLinked } from '@platform/host';
import {
  getNotificationTokenObtainedFromZOZ,
  saveToken,
  setNotificationTokenObtainedFromZOZ,
} from './pushRecords';

const isOver = async () => !isHostLinked || getNotificationTokenObtainedFromZOZ();

export const getFormerSwitches = async () => ((await isOver()) ? null : getNotificationsStatus());

/** Once, and only when notifications are allowed. */
export async function takeOverFormerToken(): Promise<void> {
  if (await isOver()) return;
  const token = await getNotificationsToken();
  if (token) await saveToken(token);
  await setNotificationTokenObtainedFromZOZ();
}
