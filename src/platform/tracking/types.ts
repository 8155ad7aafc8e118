import type { PermissionStatus } from '../permissions/types';

/** Permission to track the customer across other companies' apps. */
export type Tracking = {
  /** iOS has required apps to ask since 14.5. Other systems don't. */
  isAvailable(): boolean;
  getPermission(): Promise<PermissionStatus | 'unavailable'>;
  /** The system only asks once, and only while the app is active. */
  askPermission(): Promise<PermissionStatus | 'unavailable'>;
  getAdvertisingId(): string | null;
};
