import type { RefObject } from 'react';
import type { View } from 'react-native';

export type CoversSheets = {
  content: RefObject<View | null>;
  isFullscreen: boolean;
  /** A worklet that reads shared values. */
  isStanding: () => boolean;
};

/** On phones, what is covered costs nothing while something above it changes. */
export function useCoversSheets(_sheet: CoversSheets): void {}
