import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { fade } from '../animation/motion';
import { hideToast } from './toastApi';

export const statusBarHeight = initialWindowMetrics?.insets.top ?? 0;
/** Milliseconds in which a toast comes, or goes. */
export const slideTime = 400;
const slide = { duration: slideTime, easing: Easing.inOut(Easing.ease) };

/** Slides the banner in and out, and lets the finger push it away. */
export function useToastMovement(visible: boolean) {
  // The first height holds: a taller text that comes later leaves by the same way.
  const [height, setHeight] = useState(0);
  const outOfSight = -(height + statusBarHeight);
  const { height: windowHeight } = useWindowDimensions();
  const translateY = useSharedValue(-windowHeight);
  const opacity = useSharedValue(1);
  const isReduced = useReducedMotion();

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (height) return;
    translateY.set(isReduced ? 0 : -(layout.height + statusBarHeight));
    opacity.set(isReduced ? 0 : 1);
    setHeight(layout.height);
  };
  useEffect(() => {
    if (!height) return;
    if (isReduced) opacity.set(withTiming(visible ? 1 : 0, fade));
    else translateY.set(withTiming(visible ? 0 : outOfSight, slide));
  }, [visible, height, outOfSight, isReduced, translateY, opacity]);

  const start = useSharedValue(0);
  const swipe = Gesture.Pan()
    .activeOffsetY(-10)
    .onStart(() => start.set(translateY.get()))
    .onUpdate(({ translationY }) => {
      if (translationY < 0) translateY.set(start.get() + translationY);
    })
    .onEnd(() => translateY.set(withTiming(outOfSight)))
    // Every touch of the toast ends here, that of a link in it too.
    .onFinalize(() => scheduleOnRN(hideToast));

  const place = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: translateY.get() }],
  }));
  return { onLayout, swipe, place };
}
