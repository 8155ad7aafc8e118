/** What the host shows from the tap on the app's icon until the app has something to show. */
export const launchScreen = {
  /** Ends it once its running animation has ended, and then resolves. Hosts that take it away by themselves need nothing of us. */
  async hide(): Promise<void> {},
};
