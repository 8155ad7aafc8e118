import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/** A closed menu is transparent, but Android would still let fingers press it, and browsers the tab key. */
export function reachable(isOpen: boolean): ViewStyle {
  'worklet';
  return isBrowser
    ? ({ visibility: isOpen ? 'visible' : 'hidden' } as ViewStyle)
    : { pointerEvents: isOpen ? 'box-none' : 'none' };
}
