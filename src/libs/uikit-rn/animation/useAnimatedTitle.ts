import type { NativeScrollEvent } from 'react-native';
import { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { ANIMATED_HEADER_SCROLL_BREAKPOINTS, TOKENS } from '../tokens';

const { m, s } = TOKENS.deprecatedFonts.heading;
const smallScale = s.fontSize / m.fontSize;

/** Shrinks a title from size "m" to "s" when the list below it scrolls. */
export function useAnimatedTitle() {
  const scrolled = useSharedValue(0);
  const titleHandler = ({ contentOffset }: NativeScrollEvent) => {
    'worklet';
    scrolled.set(contentOffset.y);
  };
  const titleStyle = useAnimatedStyle(() => ({
    transformOrigin: 'left center',
    transform: [
      { scale: interpolate(scrolled.get(), ANIMATED_HEADER_SCROLL_BREAKPOINTS, [1, smallScale], 'clamp') },
    ],
  }));
  return { titleStyle, titleHandler };
}
