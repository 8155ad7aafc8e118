import { AccessibilityInfo } from 'react-native';
import type { ScreenReader } from './types';

export const screenReader: ScreenReader = {
  // Without the queue, the name of the control just pressed would silence the text.
  say: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  goTo: (view) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
