export type Attribution = {
  /** The SDK's ID for this installation, which stays the same until the app is uninstalled. Null without an SDK. */
  getUid(): Promise<string | null>;
};
