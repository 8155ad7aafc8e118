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
import { scheduleOnRN } from 'react-native-worklets';
import { fade } from '../animation/motion';
import { hideToast } from './toastApi';

/** The duration of each slide animation, in milliseconds. */
export const slideTime = 400;
const slide = { duration: slideTime, easing: Easing.inOut(Easing.ease) };

/** Slides the toast in and out, and lets the customer swipe it away. */
export function useToastMovement(visible: boolean, statusBarHeight: number) {
  // Only the first height counts, even if a longer text replaces the first one.
  const [height, setHeight] = useState(0);
  const outOfSight = -(height + statusBarHeight);
  const { height: windowHeight } = useWindowDimensions();
  const translateY = useSharedValue(-windowHeight);
  const opacity = useSharedValue(1);
  const reducesMotion = useReducedMotion();

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (height) return;
    translateY.set(reducesMotion ? 0 : -(layout.height + statusBarHeight));
    opacity.set(reducesMotion ? 0 : 1);
    setHeight(layout.height);
  };
  useEffect(() => {
    if (!height) return;
    if (!reducesMotion) {
      translateY.set(withTiming(visible ? 0 : outOfSight, slide));
      return;
    }
    if (visible) translateY.set(0); // the previous toast may have been swiped away
    opacity.set(withTiming(visible ? 1 : 0, fade));
  }, [visible, height, outOfSight, reducesMotion, translateY, opacity]);

  const start = useSharedValue(0);
  const swipe = Gesture.Pan()
    .activeOffsetY(-10)
    .onStart(() => start.set(translateY.get()))
    .onUpdate(({ translationY }) => {
      if (translationY < 0) translateY.set(start.get() + translationY);
    })
    .onEnd(() => translateY.set(withTiming(outOfSight)))
    // Any touch hides the toast, even one on a link inside it.
    .onFinalize(() => scheduleOnRN(hideToast));

  const place = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: translateY.get() }],
  }));
  return { onLayout, swipe, place };
}
