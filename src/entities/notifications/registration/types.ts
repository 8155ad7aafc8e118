import type { PermissionStatus } from '@platform/permissions';

/** Kinds of notifications: each has a switch of its own, and a service that sends it. */
export type PushType = 'order' | 'marketing';

export type PushSwitch = {
  toggle: () => Promise<void>;
  /** False until it is known. */
  on: boolean;
  /** The service is being told. */
  loading: boolean;
};

export type PushNotificationsState = Record<PushType, PushSwitch> & {
  /** Nothing until it was first read. */
  notificationsPermissionStatus?: PermissionStatus;
  /** Lets the system ask the customer, if it still would, and gives the answer. */
  requestPermissions: () => Promise<PermissionStatus>;
  updatePermissions: () => Promise<void>;
  /** Ends all notifications until a switch is turned or the phone gets another token. */
  logout: () => Promise<void>;
};
