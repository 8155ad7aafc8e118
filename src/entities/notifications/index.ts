export {
  needToRequestPermissionsAfterZOZ,
  setNotificationPermissionsRequested,
  setNotificationPermissionsRequestedAfterZOZ,
} from './permissionFlags';
export { PermissionsRequestComponent } from './PermissionsRequest';
export { generatePushsenderHash, getAppsFlyerUid, pushSenderKey } from './pushSender';
