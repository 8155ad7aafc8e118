import { Platform } from 'react-native';
import { type EntryAnimationsValues, type SharedValue, useSharedValue } from 'react-native-reanimated';
import { getLayoutHeight } from '../layout/layoutInfo';

/**
 * Measures the height of the view that receives `layoutProps`, for use in animated styles. `entering` knows the
 * height before the first frame, but doesn't work in browsers.
 */
export function useElementLayout({
  outsideHeightSharedValue,
}: { outsideHeightSharedValue?: SharedValue<number> } = {}) {
  const ownHeight = useSharedValue(0);
  const height = outsideHeightSharedValue ?? ownHeight;
  const measureOnEntering = ({ targetHeight }: EntryAnimationsValues) => {
    'worklet';
    height.set(targetHeight);
    return { initialValues: {}, animations: {} };
  };
  const layoutProps = {
    onLayout: (event: Parameters<typeof getLayoutHeight>[0]) => height.set(getLayoutHeight(event)),
    entering: Platform.OS === 'web' ? undefined : measureOnEntering,
  };
  return { height, layoutProps };
}
