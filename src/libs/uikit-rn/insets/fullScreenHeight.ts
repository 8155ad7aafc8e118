import { Dimensions, Platform, useWindowDimensions } from 'react-native';
import { useScreenBreakpoint } from '../tokens';
import { useWindowInsets } from './useWindowInsets';

/**
 * Android's window ends above the system's bar, so use the height of the whole screen there. In a browser, that
 * would be the monitor.
 */
const isScreenMeant = Platform.OS === 'android';

export function useFullScreenHeightWithWindowInsets(
  { safeHeight }: { safeHeight?: boolean } = { safeHeight: true },
) {
  const window = useWindowDimensions();
  const { top } = useWindowInsets();
  const height = isScreenMeant ? Dimensions.get('screen').height : window.height;
  return safeHeight ? height - top : height;
}

/**
 * The distance between the top of the screen and a sheet. Even the highest sheet leaves a strip of the screen
 * behind it visible.
 */
export function useSheetTop() {
  const { top } = useWindowInsets({ withoutAdditionalInsets: true });
  return top + (useScreenBreakpoint() === 's' ? 8 : 4);
}

export const useFullScreenBottomSheetHeightWithWindowInsets = () =>
  useFullScreenHeightWithWindowInsets({ safeHeight: false }) - useSheetTop();
