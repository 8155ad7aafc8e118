// The browser's back button as that of Android: React Native knows none in a browser.
import type { OnBackPress } from './types';

const handles: (() => boolean)[] = [];

export const onBackPress: OnBackPress = (handle) => {
  handles.push(handle);
  return () => void handles.splice(handles.lastIndexOf(handle), 1);
};

let isPressed = false;

/** Whether somebody has used the press. */
export function pressBack(): boolean {
  // Whoever uses it may leave the screen by that, of which nobody is to be asked again.
  if (isPressed) return false;
  isPressed = true;
  try {
    return handles.toReversed().some((handle) => handle());
  } finally {
    isPressed = false;
  }
}
