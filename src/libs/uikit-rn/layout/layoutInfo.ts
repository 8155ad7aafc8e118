import type { LayoutChangeEvent, LayoutRectangle, NativeScrollEvent } from 'react-native';

export const getLayoutInfo = ({ nativeEvent }: LayoutChangeEvent): LayoutRectangle => nativeEvent.layout;
export const getLayoutHeight = (event: LayoutChangeEvent): number => getLayoutInfo(event).height;
export const getLayoutWidth = (event: LayoutChangeEvent): number => getLayoutInfo(event).width;

/** Whether at most `offset` of the content remains below the visible part. */
export const hasScrollReachedBottom = (
  { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent,
  offset = 0,
): boolean => {
  'worklet';
  return contentOffset.y + layoutMeasurement.height >= contentSize.height - offset;
};
