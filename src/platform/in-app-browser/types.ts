/** Shows a web page without leaving the app. */
export type InAppBrowser = {
  isAvailable(): boolean;
  /** Resolves when the customer closes the page, or earlier. */
  open(address: string, options: { showTitle: boolean }): Promise<unknown>;
};
