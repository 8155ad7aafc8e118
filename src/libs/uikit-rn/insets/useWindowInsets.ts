import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type WindowInsets, windowInsetsOf } from './barState';
import { useWindowAdditionalInsetsData } from './WindowAdditionalInsets';

/** The space occupied by the system's bars, plus the design's own space at the bottom. */
export function useWindowInsets({ withoutAdditionalInsets = false } = {}): WindowInsets {
  const safe = useSafeAreaInsets();
  const additional = useWindowAdditionalInsetsData();
  if (withoutAdditionalInsets)
    return { top: safe.top, bottom: safe.bottom, additionalBottom: 0, state: 'withoutAdditionalInsets' };
  return windowInsetsOf(Platform.OS, safe, additional);
}
