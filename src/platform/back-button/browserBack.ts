// Makes the browser's back button work like Android's, which React Native doesn't support in a browser.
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
