// Stands in for Android's back button where React Native has none. Browsers have a button of their own, and on iPhones
// VoiceOver has a gesture.
import type { OnBackPress } from './types';

const handles: (() => boolean)[] = [];

export const onBackPress: OnBackPress = (handle) => {
  handles.push(handle);
  return () => void handles.splice(handles.lastIndexOf(handle), 1);
};

let isPressed = false;

/** Whether a listener handled the press. */
export function pressBack(): boolean {
  // Handling the press may close the screen. The listeners must not be asked about that again.
  if (isPressed) return false;
  isPressed = true;
  try {
    return handles.toReversed().some((handle) => handle());
  } finally {
    isPressed = false;
  }
}
