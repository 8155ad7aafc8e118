import type { PermissionStatus } from '@platform/permissions';

/** Kinds of notifications: each has a switch of its own, and a service that sends it. */
export type PushType = 'order' | 'marketing';

export type PushSwitch = {
  toggle: () => Promise<void>;
  /** False until it is known. */
  on: boolean;
  /** The change is on its way to the service. */
  loading: boolean;
};

export type PushNotificationsState = Record<PushType, PushSwitch> & {
  /** Undefined until it was read for the first time. */
  notificationsPermissionStatus?: PermissionStatus;
  /** Lets the system ask the customer, if it still can, and returns the answer. */
  requestPermissions: () => Promise<PermissionStatus>;
  updatePermissions: () => Promise<void>;
  /** Ends all notifications until a switch is turned or the phone gets another token. */
  logout: () => Promise<void>;
};
