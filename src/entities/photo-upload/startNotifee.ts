import { attempt } from '@core/logger';
import type { SessionFilesUpload } from '@entities/wizard-files';
import { type NoticePress, notifications } from '@platform/notifications';
import { permissions } from '@platform/permissions';
import { photoUploader } from './photoUploader';
import {
  getNotificationCategories,
  getNotificationChannels,
  UPLOAD_ERROR,
  UPLOAD_PERMISSIONS,
} from './uploadNotifications';

type Given = {
  /** Not tied to a session: each call specifies one. */
  wizardSessionFilesUpload: SessionFilesUpload;
};

const openSettings = () =>
  attempt(
    () => permissions.openSettings(),
    { tags: ['@device', '#order'], event: { category: 'device', action: 'openSettings' } },
    'Failed to open the settings from a notification',
  );

function onNotificationEvent({ data, action }: NoticePress, report: SessionFilesUpload): void {
  if (data?.notificationCategory === UPLOAD_ERROR && typeof data.orderId === 'string')
    void photoUploader.uploadUnloadedPhotos(report, data.orderId);
  if (data?.notificationCategory === UPLOAD_PERMISSIONS && !action) void openSettings();
}

/** What the uploader needs for its notifications: categories with buttons, a channel, and a press handler. */
export const buildOrderUploadPhotosNotificationSettings = ({ wizardSessionFilesUpload }: Given) => ({
  getCategories: getNotificationCategories,
  getChannels: getNotificationChannels,
  onEvent: (press: NoticePress) => onNotificationEvent(press, wizardSessionFilesUpload),
});

/**
 * Sets up the app's own notifications and resumes the signed-in customer's interrupted uploads. Call it again when
 * another customer signs in.
 */
export async function startNotifee({ wizardSessionFilesUpload }: Given): Promise<void> {
  const features = [buildOrderUploadPhotosNotificationSettings({ wizardSessionFilesUpload })];
  await notifications.setCategories(features.flatMap(({ getCategories }) => getCategories()));
  await notifications.createChannels(features.flatMap(({ getChannels }) => getChannels()));
  notifications.onPress((press) => features.forEach(({ onEvent }) => onEvent(press)));
  await photoUploader.uploadUnloadedPhotos(wizardSessionFilesUpload);
}
