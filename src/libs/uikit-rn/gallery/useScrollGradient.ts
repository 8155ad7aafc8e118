import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** In points. The gradient disappears this close to the end. */
const endDistance = 10;

/** Tracks whether a scroll view has more content below. Pass it the three handlers. */
export function useScrollGradient() {
  const scrollGradientVisible = useSharedValue(false);
  const heights = useRef({ view: 0, content: 0 });
  const measure = (view: number, content: number) => {
    heights.current = { view, content };
    scrollGradientVisible.set(content > view);
  };
  return {
    scrollGradientVisible,
    /** Keeps the maximum height, because the view is lower while its texts are shortened. */
    handleLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      const { view, content } = heights.current;
      if (layout.height > view) measure(layout.height, content);
    },
    handleContentSizeChange: (_width: number, height: number) => measure(heights.current.view, height),
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
      const left = contentSize.height - layoutMeasurement.height - contentOffset.y;
      scrollGradientVisible.set(left >= endDistance);
    },
  };
}
