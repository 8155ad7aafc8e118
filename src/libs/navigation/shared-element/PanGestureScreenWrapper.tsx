import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import type { GestureStyle } from './scaleScreenStyle';
import { useScreenTransition } from './screenTransition';

/** The same as the stack's own gesture. */
const defaultVelocityImpact = 0.3;
const defaultResponseDistance = 135;

/** Whether a screen released at this distance and speed closes. */
export function closesScreen(
  { distance, velocity }: { distance: number; velocity: number },
  velocityImpact: number,
  windowHeight: number,
): boolean {
  'worklet';
  return distance + velocity * velocityImpact > windowHeight / 2;
}

type PanGestureScreenWrapperProps = {
  routeKey: string;
  /** Called when a drag closes the screen. */
  completeHandler?: () => void;
  gestureStyle: GestureStyle;
  /** How much the speed contributes to the decision to close. */
  gestureVelocityImpact?: number;
  /** The height of the area at the top where a drag can start. */
  gestureResponseDistance?: number;
  /** While true, the screen can't be dragged. */
  disabled?: Readonly<SharedValue<boolean>>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A screen with shared elements that closes when dragged down. */
export function PanGestureScreenWrapper({
  routeKey,
  completeHandler,
  gestureStyle,
  gestureVelocityImpact = defaultVelocityImpact,
  gestureResponseDistance = defaultResponseDistance,
  disabled,
  style,
  children,
}: PanGestureScreenWrapperProps) {
  const { height } = useWindowDimensions();
  const gesture = useScreenTransition(routeKey)?.gesture;
  const startedAt = useSharedValue<number | null>(null);
  const hasMovedEnough = useSharedValue(false);
  /** Waits a frame, so that the screen's elements are measured at the size at which it was released. */
  const complete = usePersistCallback(() => requestAnimationFrame(() => completeHandler?.()));

  const pan = Gesture.Pan()
    .hitSlop({ top: 0, height: Math.max(gestureResponseDistance, 0) })
    .enableTrackpadTwoFingerGesture(true)
    .onStart(({ absoluteY }) => {
      if (!disabled?.get()) startedAt.set(absoluteY);
    })
    .onUpdate(({ translationY }) => {
      if (!disabled?.get()) gesture?.value.set(translationY);
    })
    // Dragging far enough closes the screen without lifting the finger.
    .onTouchesMove(({ changedTouches }, manager) => {
      const start = startedAt.get();
      if (start === null || !changedTouches.some(({ absoluteY }) => absoluteY - start > height / 4)) return;
      hasMovedEnough.set(true);
      manager.end();
    })
    .onEnd(({ translationY, velocityY }) => {
      if (startedAt.get() === null) return;
      const pull = { distance: translationY, velocity: velocityY };
      const isFarEnough = hasMovedEnough.get() || closesScreen(pull, gestureVelocityImpact, height);
      // Keep the size while closing, because the elements start from their current positions.
      if (isFarEnough && !disabled?.get()) scheduleOnRN(complete);
      else gesture?.value.set(withTiming(0, { duration: 500 }));
    })
    .onFinalize(() => {
      startedAt.set(null);
      hasMovedEnough.set(false);
    });

  const dragged = useAnimatedStyle((): ViewStyle => ({
    overflow: 'hidden',
    ...(gesture && gestureStyle({ position: gesture.progress.get() })),
  }));
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[styles.screen, style, dragged]}>{children}</Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
