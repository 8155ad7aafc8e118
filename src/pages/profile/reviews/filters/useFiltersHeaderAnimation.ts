import type { LayoutChangeEvent } from 'react-native';
import {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const slide = { duration: 300, easing: Easing.inOut(Easing.ease) };

type Scroll = { offset: number; previous: number | null; height: number };

/** How far the row is moved: out of sight on the way down, back on the way up and at the top. */
export function getHeaderShift({ offset, previous, height }: Scroll): number {
  'worklet';
  const isOnTheWayUp = Boolean(previous) && previous! >= offset;
  return offset <= 0 || isOnTheWayUp ? 0 : -height;
}

/** Moves the row of filters away while the list below it is scrolled down. */
export function useFiltersHeaderAnimation({ scrollOffset }: { scrollOffset: SharedValue<number> }) {
  const height = useSharedValue(0);
  const shift = useSharedValue(0);
  useAnimatedReaction(
    () => scrollOffset.get(),
    (offset, previous) => shift.set(getHeaderShift({ offset, previous, height: height.get() })),
  );
  // A movement starts anew only with another shift, not with each scroll event.
  const headerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(shift.get(), slide) }],
  }));
  return {
    headerStyle,
    onLayoutFiltersHeader: ({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height),
  };
}
