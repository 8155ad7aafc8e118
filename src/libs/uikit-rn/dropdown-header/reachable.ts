import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/** A closed menu is transparent, but could still be tapped on Android, and reached with the Tab key in browsers. */
export function reachable(isOpen: boolean): ViewStyle {
  'worklet';
  return isBrowser
    ? ({ visibility: isOpen ? 'visible' : 'hidden' } as ViewStyle)
    : { pointerEvents: isOpen ? 'box-none' : 'none' };
}
