// Stands in for Android's back button where React Native has none. Browsers have a button of their own, and on iPhones
// VoiceOver has a gesture.
import type { OnBackPress } from './types';

const handles: (() => boolean)[] = [];

export const onBackPress: OnBackPress = (handle) => {
  handles.push(handle);
  return () => void handles.splice(handles.lastIndexOf(handle), 1);
};

/** Whether a listener handled the press. */
export const pressBack = (): boolean => handles.toReversed().some((handle) => handle());
