/** "blocked": the system will not ask again, only its settings can change that. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked';

export type Permissions = {
  /** As it is now. Nobody is asked. */
  check(permission: 'camera' | 'photos'): Promise<PermissionStatus>;
  /** Asks for all permissions that this system wants for reading photos and documents. There may be none. */
  askForMedia(): Promise<PermissionStatus[]>;
  /** Where the person is, to within some metres. */
  askForLocation(): Promise<PermissionStatus>;
  /** The page of this app in the settings of the system. */
  openSettings(): Promise<void>;
};
