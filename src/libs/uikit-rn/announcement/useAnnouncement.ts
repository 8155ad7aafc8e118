import { useEffect } from 'react';
import { Platform } from 'react-native';
import { screenReader } from '@platform/screen-reader';

/**
 * Screen readers say the text when it appears or changes, wherever they are on the screen. Spread the result into the
 * element that shows it, because Android and browsers read it from there. iOS has to be told.
 */
export function useAnnouncement(text: string | undefined): { 'aria-live': 'polite' | 'off' } {
  useEffect(() => {
    if (text && Platform.OS === 'ios') screenReader.say(text);
  }, [text]);
  return { 'aria-live': text ? 'polite' : 'off' };
}
