import type { RefObject } from 'react';
import type { View } from 'react-native';

export type CoversSheets = {
  content: RefObject<View | null>;
  isFullscreen: boolean;
  /** A worklet that reads shared values. */
  isStanding: () => boolean;
};

/** On phones, covered views cost nothing while something above them changes. */
export function useCoversSheets(_sheet: CoversSheets): void {}
