import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useCancelQueryByTimeout } from '@core/gql/useCancelQueryByTimeout';
import { useMainBlocksQueryModified, useMainScreenQuery, useMainScreenVariables } from './mainBlocksQuery';
import { useMainScreenContext } from './MainScreenContext';

/** The first rows need so many milliseconds to be drawn under the skeleton. */
const ROWS_DRAWN_AFTER = Platform.OS === 'android' ? 1000 : 400;

/** What covers the list: a skeleton until there are rows, and an error view after a fetch that failed. */
export function useEmptyAnimation() {
  const headerHeight = useMainScreenContext((values) => values.headerHeight);
  const [top] = useState(() => headerHeight.get()); // nobody changes it
  const { errorUpdateCount, isError, isFetching, isSuccess, refetch } = useMainScreenQuery({
    notifyOnChangeProps: ['errorUpdateCount', 'isError', 'isFetching'],
  });
  // Or nobody could leave a skeleton whose answer never comes.
  useCancelQueryByTimeout({
    queryKey: useMainBlocksQueryModified.getKey(useMainScreenVariables()),
    isQueryFetching: isFetching && !isSuccess,
  });
  /** At once if the blocks were loaded before the screen opened. */
  const [isListShown, setIsListShown] = useState(isSuccess);
  /** Failures are counted, because without a network a new try fails before anything is rendered. */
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
