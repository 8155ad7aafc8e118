export {
  needToRequestPermissionsAfterZOZ,
  setNotificationPermissionsRequested,
  setNotificationPermissionsRequestedAfterZOZ,
} from './permission/permissionFlags';
export { PermissionsRequestComponent } from './permission/PermissionsRequest';
export {
  trackIdfaTrackingPreliminaryAgreed,
  trackIdfaTrackingRefused,
  trackIdfaTrackingSuccess,
  trackPagePermissionsRequestShown,
  trackPushPermissionRefused,
  trackPushPermissionRequested,
  trackPushPermissionSuccess,
} from './permission/permissionTrackers';
export { generatePushsenderHash, pushSenderKey } from './push/pushsenderHash';
export {
  PushNotificationsProvider,
  usePushNotificationsContext,
} from './registration/PushNotificationsProvider';
