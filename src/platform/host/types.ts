/** What the native host stores for the app. */
export type HostTokenModule = {
  obtainToken(): Promise<string | null>;
  saveToken(token: string, customerRoleId: string | null): void;
  deleteToken(): void;
  getEndpoints(): Promise<string | null>;
  setEndpoints(endpoints: string): void;
  getNotificationsToken(): Promise<string | null>;
  getNotificationsStatuses(): Promise<unknown[] | null>;
  setNotificationsStatuses(marketing: boolean, transactional: boolean): void;
  isForcedTransitionFromZOZ(): Promise<boolean>;
  setFinishedForcedTransitionFromZOZ(): void;
};

export type HostAppModule = { reloadAppBundle(): void };
