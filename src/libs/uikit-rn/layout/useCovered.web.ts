import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { hideContent } from './hideContent';

/** Stops drawing a view while it is completely covered. `isCovered` determines this from shared values. */
export function useCovered(view: RefObject<View | null> | undefined, isCovered: () => boolean): void {
  useAnimatedReaction(isCovered, (isCoveredNow) => hideContent(view?.current, isCoveredNow));
  useLayoutEffect(() => () => hideContent(view?.current, false), [view]);
}
