import { Dimensions, Platform, useWindowDimensions } from 'react-native';
import { useScreenBreakpoint } from '../tokens';
import { useWindowInsets } from './useWindowInsets';

/**
 * Android's window ends above the system's bar, so the whole screen counts there. In a browser that would be the
 * monitor.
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

/** Full-screen sheets still leave a strip of what is behind them. */
export function useFullScreenBottomSheetHeightWithWindowInsets() {
  const { top } = useWindowInsets();
  const gap = useScreenBreakpoint() === 's' ? 8 : 4;
  return useFullScreenHeightWithWindowInsets({ safeHeight: false }) - top - gap;
}
