import type { PermissionStatus } from '../permissions/types';

/** The permission to track the customer across other companies' apps. */
export type Tracking = {
  /** iOS wants apps to ask since 14.5. Elsewhere there is no such question. */
  isAvailable(): boolean;
  getPermission(): Promise<PermissionStatus | 'unavailable'>;
  /** The system asks once, and only while the app is active. */
  askPermission(): Promise<PermissionStatus | 'unavailable'>;
  getAdvertisingId(): string | null;
};
