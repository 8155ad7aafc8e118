import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { HANDLE_CONTAINER_HEIGHT } from '../constants';
import type { BottomSheetAnimationHandlers } from './useBottomSheetAnimation';

type BottomSheetProps = Pick<
  BottomSheetAnimationHandlers,
  | 'height'
  | 'onGestureEventActive'
  | 'onGestureEventEnd'
  | 'onGestureEventFail'
  | 'opacityHandleIndicator'
  | 'translateX'
  | 'translateYHandleIndicator'
  | 'width'
> & { style: StyleProp<ViewStyle>; children: ReactNode };

/** A sheet with a handle, which can be dragged anywhere. */
export function BottomSheet({
  height,
  onGestureEventActive,
  onGestureEventEnd,
  onGestureEventFail,
  opacityHandleIndicator,
  translateX,
  translateYHandleIndicator,
  width,
  style,
  children,
}: BottomSheetProps) {
  const styles = useStyleSheet(sheet);
  const size = useAnimatedStyle(() => ({
    width: width.get(),
    height: height.get(),
    transform: [{ translateX: translateX.get() }],
  }));
  const handle = useAnimatedStyle(() => ({
    opacity: opacityHandleIndicator.get(),
    transform: [{ translateY: translateYHandleIndicator.get() }],
  }));
  const pan = Gesture.Pan()
    .shouldCancelWhenOutside(false)
    .onUpdate(onGestureEventActive)
    .onEnd((drag, isComplete) => (isComplete ? onGestureEventEnd(drag) : onGestureEventFail()));
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[style, size]}>
        <Animated.View
          testID="OrderManagementCenterBottomSheetHandleIndicator"
          style={[styles.handle, handle]}
        >
          <View style={styles.handleBar} />
        </Animated.View>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  handle: { height: HANDLE_CONTAINER_HEIGHT, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  handleBar: { width: 41, height: 5, borderRadius: radii.xxl, backgroundColor: colors.g300 },
}));
