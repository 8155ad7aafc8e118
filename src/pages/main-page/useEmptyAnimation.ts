import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useMainScreenQuery } from './mainBlocksQuery';
import { useMainScreenContext } from './MainScreenContext';

/** In milliseconds. The first rows take this long to be drawn under the skeleton. */
const ROWS_DRAWN_AFTER = Platform.OS === 'android' ? 1000 : 400;

/** What covers the list: a skeleton until there are rows, or an error if they failed to load. */
export function useEmptyAnimation() {
  const headerHeight = useMainScreenContext((values) => values.headerHeight);
  const [top] = useState(() => headerHeight.get()); // this never changes
  const { errorUpdateCount, isError, isFetching, isSuccess, refetch } = useMainScreenQuery({
    notifyOnChangeProps: ['errorUpdateCount', 'isError', 'isFetching'],
  });
  /** True from the start if the blocks were loaded before the screen opened. */
  const [isListShown, setIsListShown] = useState(isSuccess);
  /** Counts failures, because without a network a retry fails before anything renders. */
  const [dismissedFailure, setDismissedFailure] = useState(0);
  const failure = isError && errorUpdateCount !== dismissedFailure ? errorUpdateCount : 0;
  const errorOpacity = useSharedValue(0);

  useEffect(() => {
    if (isFetching || isError) return undefined;
    const timer = setTimeout(() => setIsListShown(true), ROWS_DRAWN_AFTER);
    return () => clearTimeout(timer);
  }, [isError, isFetching]);
  useEffect(() => {
    if (failure) errorOpacity.set(withTiming(1, { duration: 300 }));
  }, [failure, errorOpacity]);

  return {
    visible: isError ? failure > 0 : !isListShown,
    isError,
    skeletonHeightStyles: { top },
    errorStyle: { opacity: errorOpacity },
    handleRefetch: () => {
      errorOpacity.set(0);
      setDismissedFailure(errorUpdateCount);
      setIsListShown(true);
      void refetch();
    },
  };
}
