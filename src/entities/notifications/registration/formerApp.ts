// What the native host still knows from the previous app.
import { getNotificationsStatus, getNotificationsToken, isHostLinked } from '@platform/host';
import {
  getNotificationTokenObtainedFromZOZ,
  saveToken,
  setNotificationTokenObtainedFromZOZ,
} from './pushRecords';

const isOver = async () => !isHostLinked || getNotificationTokenObtainedFromZOZ();

export const getFormerSwitches = async () => ((await isOver()) ? null : getNotificationsStatus());

/** Call it when notifications are allowed. Only the first call has an effect. */
export async function takeOverFormerToken(): Promise<void> {
  if (await isOver()) return;
  const token = await getNotificationsToken();
  if (token) await saveToken(token);
  await setNotificationTokenObtainedFromZOZ();
}
