import type { LayoutChangeEvent } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';

/**
 * For a sheet as high as its content, with "CONTENT_HEIGHT" as the only snap point. Pass the three values to
 * `BottomSheetWrapper`, and `handleContentLayout` to the content's `onLayout`.
 */
export function useBottomSheetDynamicSnapPoints(initialSnapPoints: (string | number)[]) {
  const animatedHandleHeight = useSharedValue(0);
  const animatedContentHeight = useSharedValue(0);
  const animatedSnapPoints = useDerivedValue(() =>
    initialSnapPoints.map((point) =>
      point === 'CONTENT_HEIGHT' ? animatedContentHeight.get() + animatedHandleHeight.get() : point,
    ),
  );
  const handleContentLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    animatedContentHeight.set(nativeEvent.layout.height);
  return { animatedSnapPoints, animatedHandleHeight, animatedContentHeight, handleContentLayout };
}
