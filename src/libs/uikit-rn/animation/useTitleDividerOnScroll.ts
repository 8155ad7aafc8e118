import type { NativeScrollEvent } from 'react-native';
import { ReduceMotion, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const appearance = { duration: 150, reduceMotion: ReduceMotion.Never };

/** Shows a divider below the title while the list under it is scrolled. */
export function useTitleDividerOnScroll() {
  const isScrolled = useSharedValue(false);
  const dividerHandlerScroll = ({ contentOffset }: NativeScrollEvent) => {
    'worklet';
    isScrolled.set(contentOffset.y > 0);
  };
  const dividerStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isScrolled.get() ? 1 : 0, appearance),
  }));
  return { dividerStyle, dividerHandlerScroll };
}
