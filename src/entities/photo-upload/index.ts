export { OrderMediaUploaderProvider, useOrderMediaUploader } from './OrderMediaUploader';
export { startNotifee } from './startNotifee';
