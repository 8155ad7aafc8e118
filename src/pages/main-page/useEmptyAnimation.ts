import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useMainScreenQuery } from './mainBlocksQuery';
import { useMainScreenContext } from './MainScreenContext';

/** The first rows need so many milliseconds to be drawn under the skeleton. */
const ROWS_DRAWN_AFTER = Platform.OS === 'android' ? 1000 : 400;

/** What covers the list: a skeleton until there are rows, and an error view after a fetch that failed. */
export function useEmptyAnimation() {
  const headerHeight = useMainScreenContext((values) => values.headerHeight);
  const { errorUpdateCount, isError, isFetching, refetch } = useMainScreenQuery({
    notifyOnChangeProps: ['errorUpdateCount', 'isError', 'isFetching'],
  });
  const [visible, setVisible] = useState(true);
  const errorOpacity = useSharedValue(0);

  useEffect(() => {
    if (isFetching) return undefined;
    if (isError) {
      setVisible(true);
      errorOpacity.set(withTiming(1, { duration: 300 }));
      return undefined;
    }
    const timer = setTimeout(() => setVisible(false), ROWS_DRAWN_AFTER);
    return () => clearTimeout(timer);
    // Without a network a new try can fail so quickly that only the count of failures changes.
  }, [errorUpdateCount, isError, isFetching, errorOpacity]);

  return {
    visible,
    isError,
    skeletonHeightStyles: useAnimatedStyle(() => ({ top: headerHeight.get() })),
    errorStyle: useAnimatedStyle(() => ({ opacity: errorOpacity.get() })),
    handleRefetch() {
      errorOpacity.set(0);
      setVisible(false);
      void refetch();
    },
  };
}
