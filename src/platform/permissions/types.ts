/** "blocked": the system will not ask again, only its settings can change that. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked';

export type Permissions = {
  /** As it is now. Nobody is asked. */
  check(permission: 'camera' | 'photos'): Promise<PermissionStatus>;
  /** Asks for all that reading the phone's photos and documents takes here, which may be nothing. */
  askForMedia(): Promise<PermissionStatus[]>;
  /** The page of this app in the settings of the system. */
  openSettings(): Promise<void>;
};
