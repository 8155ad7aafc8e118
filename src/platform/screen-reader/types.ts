import type { View } from 'react-native';

export type ScreenReader = {
  /** Reads the text aloud, after whatever is being read. Does nothing without a screen reader. */
  say: (text: string) => void;
  /** Continues reading at this view. */
  goTo: (view: View) => void;
};
