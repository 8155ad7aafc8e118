// Keeps the customer informed about uploads. Each order has one notification, which shows its progress or failure.
import { attempt } from '@core/logger';
import type { OrderMediaItem } from '@entities/wizard-files';
import { type Notice, notifications } from '@platform/notifications';

export const UPLOAD_ERROR = 'orderPhotoUploadError';
export const UPLOAD_PERMISSIONS = 'orderPhotoUploadPermissions';
const UPLOADING = 'orderPhotoUploading';
const CHANNEL = 'order';

export const getNotificationCategories = () => [
  { id: UPLOAD_ERROR, actions: [{ id: 'orderPhotoUploadTryAgain', title: 'Попробовать снова' }] },
  { id: UPLOAD_PERMISSIONS, actions: [] },
  { id: UPLOADING, actions: [] },
];

export const getNotificationChannels = () => [{ id: CHANNEL, name: 'Уведомления по заказу' }];

/** Uploads continue even if their notifications fail. */
const tell = <Result>(work: () => Promise<Result>) =>
  attempt(
    work,
    { tags: ['@device', '#order'], event: { action: 'uploadNotification' } },
    'Upload notification failed',
  );

const idOf = (orderId: string | number) => `orderPhotoUpload/${orderId}`;

const show = (orderId: string | number, notice: Omit<Notice, 'id' | 'channel'>) =>
  tell(() => notifications.show({ id: idOf(orderId), channel: CHANNEL, ...notice }));

export const showLoading = (orderId: string | number) =>
  show(orderId, {
    title: 'Загрузка',
    subtitle: 'Загружаем фотографии',
    data: { notificationCategory: UPLOADING },
    isOngoing: true,
  });

/** Resolves to whether the notification is shown. `photo` is missing if something else failed. */
export const showGqlError = (orderId: string | number, photo?: OrderMediaItem) =>
  show(orderId, {
    title: 'Ошибка при загрузке фотографии',
    body: `Для заказа ${orderId} не получилось загрузить фотографию`,
    data: { orderId: `${orderId}`, url: photo?.url ?? '', notificationCategory: UPLOAD_ERROR },
    category: UPLOAD_ERROR,
  });

export const dismiss = (orderId: string | number) => tell(() => notifications.dismiss(idOf(orderId)));
