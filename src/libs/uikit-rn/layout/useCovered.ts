import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones, covered views cost nothing while something above them changes. */
export function useCovered(_view: RefObject<View | null> | undefined, _isCovered: () => boolean): void {}
