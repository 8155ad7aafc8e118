/** Additional space at the bottom, depending on what the phone shows there. */
export type AdditionalInsets = {
  insetAndroidWithNavigationBar: number;
  insetAndroidWithGestureBar: number;
  insetAndroidWithoutBars: number;
  insetIOSWithBottomBar: number;
  insetIOSWithoutBars: number;
};

export type WindowInsets = {
  top: number;
  /** Includes `additionalBottom`. */
  bottom: number;
  additionalBottom: number;
  state:
    | 'withoutAdditionalInsets'
    | 'androidWithoutBars'
    | 'androidGestureBar'
    | 'androidNavigationBar'
    | 'iosWithBottomBar'
    | 'iosWithoutBars'
    | 'exception';
};

/** The minimum height of the three-button navigation bar. */
const lowestNavigationBar = 35;

export function windowInsetsOf(
  system: string,
  safe: { top: number; bottom: number },
  additional: AdditionalInsets,
): WindowInsets {
  const withExtra = (state: WindowInsets['state'], additionalBottom: number) => ({
    top: safe.top,
    bottom: safe.bottom + additionalBottom,
    additionalBottom,
    state,
  });
  if (system === 'android') {
    if (safe.bottom === 0) return withExtra('androidWithoutBars', additional.insetAndroidWithoutBars);
    return safe.bottom < lowestNavigationBar
      ? withExtra('androidGestureBar', additional.insetAndroidWithGestureBar)
      : withExtra('androidNavigationBar', additional.insetAndroidWithNavigationBar);
  }
  if (system === 'ios')
    return safe.bottom === 0
      ? withExtra('iosWithoutBars', additional.insetIOSWithoutBars)
      : withExtra('iosWithBottomBar', additional.insetIOSWithBottomBar);
  return { top: 0, bottom: 0, additionalBottom: 0, state: 'exception' };
}
