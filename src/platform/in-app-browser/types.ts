/** Shows a page of the web without leaving the app. */
export type InAppBrowser = {
  isAvailable(): boolean;
  /** Resolves at the latest when the customer has closed the page. */
  open(address: string, options: { showTitle: boolean }): Promise<unknown>;
};
