/** The picture that the host shows from the tap on the app's icon until the app has something to show. */
export const launchScreen = {
  /**
   * Does nothing here, because hosts take it away by themselves. In one that does not, this ends it after its
   * animation.
   */
  async hide(): Promise<void> {},
};
