import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/**
 * What is transparent could still be tapped on Android, and in browsers it could be reached with the Tab key and read
 * by screen readers. While it is visible, `pointerEvents` decides which touches it takes: with "auto", none reach what
 * is behind it.
 */
export function reachable(isVisible: boolean, pointerEvents: 'auto' | 'box-none' = 'box-none'): ViewStyle {
  'worklet';
  return isBrowser
    ? ({ visibility: isVisible ? 'visible' : 'hidden' } as ViewStyle)
    : { pointerEvents: isVisible ? pointerEvents : 'none' };
}
