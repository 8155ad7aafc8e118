import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

const spring = { mass: 1, damping: 36.4, stiffness: 351 };

/** Pages as wide as the window, in a strip that slides. */
export function useBottomSheetNavigation(pageCount: number, initialPage: number) {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(initialPage);
  /** In pages, so that it is still correct when the window's width changes. */
  const position = useSharedValue(initialPage);
  const containerStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));

  function navigateBy(step: 1 | -1): void {
    const target = page + step;
    if (target < 0 || target >= pageCount) return;
    setPage(target);
    position.set(withSpring(target, spring));
  }

  return {
    page,
    containerStyle,
    navigatePrev: () => navigateBy(-1),
    navigateNext: () => navigateBy(1),
    isSingle: pageCount === 1,
    isFirst: page === 0,
    isLast: page === pageCount - 1,
  };
}
