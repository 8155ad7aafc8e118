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

/** How far to move the row: out of sight when scrolling down, and back when scrolling up or at the top. */
export function getHeaderShift({ offset, previous, height }: Scroll): number {
  'worklet';
  const isOnTheWayUp = Boolean(previous) && previous! >= offset;
  return offset <= 0 || isOnTheWayUp ? 0 : -height;
}

/** Hides the row of filters while scrolling down the list below it. */
export function useFiltersHeaderAnimation({ scrollOffset }: { scrollOffset: SharedValue<number> }) {
  const height = useSharedValue(0);
  const shift = useSharedValue(0);
  useAnimatedReaction(
    () => scrollOffset.get(),
    (offset, previous) => shift.set(getHeaderShift({ offset, previous, height: height.get() })),
  );
  // The animation only restarts when the target changes, not for every scroll event.
  const headerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(shift.get(), slide) }],
  }));
  return {
    headerStyle,
    onLayoutFiltersHeader: ({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height),
  };
}
