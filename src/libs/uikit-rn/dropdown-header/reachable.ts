import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/**
 * What is transparent could still be tapped on Android, and in browsers it could be reached with the Tab key and read
 * by screen readers.
 */
export function reachable(isVisible: boolean): ViewStyle {
  'worklet';
  return isBrowser
    ? ({ visibility: isVisible ? 'visible' : 'hidden' } as ViewStyle)
    : { pointerEvents: isVisible ? 'box-none' : 'none' };
}
