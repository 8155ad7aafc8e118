export {
  needToRequestPermissionsAfterZOZ,
  setNotificationPermissionsRequested,
  setNotificationPermissionsRequestedAfterZOZ,
} from './permission/permissionFlags';
export { PermissionsRequestComponent } from './permission/PermissionsRequest';
export { trackPagePermissionsRequestShown } from './permission/permissionTrackers';
export { generatePushsenderHash, pushSenderKey } from './push/pushsenderHash';
export {
  PushNotificationsProvider,
  usePushNotificationsContext,
} from './registration/PushNotificationsProvider';
