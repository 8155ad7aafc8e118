export {
  needToRequestPermissionsAfterZOZ,
  setNotificationPermissionsRequested,
  setNotificationPermissionsRequestedAfterZOZ,
} from './permissionFlags';
export { PermissionsRequestComponent } from './PermissionsRequest';
export {
  trackIdfaTrackingPreliminaryAgreed,
  trackIdfaTrackingRefused,
  trackIdfaTrackingSuccess,
  trackPagePermissionsRequestShown,
  trackPushPermissionRefused,
  trackPushPermissionRequested,
  trackPushPermissionSuccess,
} from './permissionTrackers';
export { generatePushsenderHash, getAppsFlyerUid, pushSenderKey } from './pushSender';
