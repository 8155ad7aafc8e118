export { OrderMediaUploaderProvider, useOrderMediaUploader } from './OrderMediaUploader';
export { buildOrderUploadPhotosNotificationSettings, startNotifee } from './startNotifee';
