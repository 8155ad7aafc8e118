/** The picture the host shows from the moment the app's icon is tapped until the app has something to show. */
export const launchScreen = {
  /** A no-op, because hosts hide the picture themselves. If yours doesn't, hide it here, after its animation. */
  async hide(): Promise<void> {},
};
