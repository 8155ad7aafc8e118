import { Platform, type ViewStyle } from 'react-native';

const isBrowser = Platform.OS === 'web';

/** Browsers let the tab key into a transparent menu. Phones do not. */
export function reachable(isOpen: boolean): ViewStyle {
  'worklet';
  return isBrowser ? ({ visibility: isOpen ? 'visible' : 'hidden' } as ViewStyle) : {};
}
