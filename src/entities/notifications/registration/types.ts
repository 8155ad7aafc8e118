import type { PermissionStatus } from '@platform/permissions';

/** Types of notifications. Each has its own setting, and a service that sends it. */
export type PushType = 'order' | 'marketing';

export type PushSwitch = {
  toggle: () => Promise<void>;
  /** False until it is known. */
  on: boolean;
  /** The change is being sent to the service. */
  loading: boolean;
};

export type PushNotificationsState = Record<PushType, PushSwitch> & {
  /** Undefined until it has been read for the first time. */
  notificationsPermissionStatus?: PermissionStatus;
  /** Shows the system's permission dialog, if it can still be shown, and returns the answer. */
  requestPermissions: () => Promise<PermissionStatus>;
  updatePermissions: () => Promise<void>;
  /** Stops all notifications until a setting is changed or the phone gets a new token. */
  logout: () => Promise<void>;
};
