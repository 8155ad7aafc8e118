import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones, what is covered costs nothing while something above it changes. */
export function useCovered(_view: RefObject<View | null> | undefined, _isCovered: () => boolean): void {}
