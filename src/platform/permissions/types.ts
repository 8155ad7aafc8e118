/** "blocked" means the system won't ask again. Only the system's settings can change that. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked';

export type Permissions = {
  /** Returns the current status without asking the customer. */
  check(permission: 'camera' | 'photos'): Promise<PermissionStatus>;
  /** Asks for every permission this system requires to read photos and documents, which may be none. */
  askForMedia(): Promise<PermissionStatus[]>;
  /** Asks for permission to locate the customer to within a few metres. */
  askForLocation(): Promise<PermissionStatus>;
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>;
};
