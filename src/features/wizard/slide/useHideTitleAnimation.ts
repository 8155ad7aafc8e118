import type { LayoutChangeEvent } from 'react-native';
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getLayoutHeight, TOKENS } from '@libs/uikit-rn';
import { DEFAULT_TITLE_PADDING_BOTTOM } from './LayoutTitle';

const oneLine = DEFAULT_TITLE_PADDING_BOTTOM + TOKENS.deprecatedFonts.heading.m.lineHeight;

/** Slides the questions up over the title, and back down. */
export function useHideTitleAnimation() {
  const titleHeight = useSharedValue(oneLine);
  const contentOffset = useSharedValue(oneLine);
  const contentStyles = useAnimatedStyle(() => ({
    marginTop: withTiming(contentOffset.get(), { duration: 300 }),
  }));
  const titleStyles = useAnimatedStyle(() => ({
    opacity: withTiming(interpolate(contentOffset.get(), [0, titleHeight.get()], [0, 1]), { duration: 200 }),
  }));
  return {
    contentStyles,
    titleStyles,
    onLayout: (event: LayoutChangeEvent) => {
      titleHeight.set(getLayoutHeight(event));
      contentOffset.set(getLayoutHeight(event));
    },
    onChangeVisibility: (visible: boolean) => contentOffset.set(visible ? titleHeight.get() : 0),
  };
}
