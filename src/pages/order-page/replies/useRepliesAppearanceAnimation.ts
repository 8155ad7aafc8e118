import { useEffect, useEffectEvent, useState } from 'react';
import {
  type DerivedValue,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ANIMATED_HEADER_APPEARANCE_TIME } from '@libs/uikit-rn';

/**
 * The panel opens, its content grows and then becomes visible. After that, the panel adjusts to the height of its
 * content.
 */
const APPEARANCE_STEPS = 4;
const easing = Easing.bezier(0, 0, 0.58, 1);
const appearance = { duration: ANIMATED_HEADER_APPEARANCE_TIME, easing };
const adjustment = { duration: 75, easing };
/** Higher than any content. */
const NO_LIMIT = 100_000;

type Options = {
  /** The minimum height of the block. */
  targetHeight: DerivedValue<number>;
  visible: boolean;
  withAnimation: boolean;
  minimized: boolean;
  onAppearanceAnimationFinished: () => void;
};

export function useRepliesAppearanceAnimation({
  targetHeight,
  visible,
  withAnimation,
  minimized,
  onAppearanceAnimationFinished,
}: Options) {
  const [animationFinished, setAnimationFinished] = useState(false);
  const [isThereAtFirst] = useState(visible && !withAnimation);
  const [heightAtFirst] = useState(() => (isThereAtFirst ? targetHeight.get() : 0));
  const step = useSharedValue(0);
  const currentHeight = useSharedValue(heightAtFirst);
  const isHeightOfContent = useSharedValue(isThereAtFirst ? 1 : 0);

  useAnimatedReaction(
    () => targetHeight.get(),
    (height) => {
      if (!visible) {
        currentHeight.set(0);
        step.set(0);
      } else if (withAnimation) {
        isHeightOfContent.set(0);
        currentHeight.set(withTiming(height, appearance));
        step.set(
          withTiming(APPEARANCE_STEPS, appearance, (isFinished) => {
            if (isFinished) scheduleOnRN(setAnimationFinished, true);
          }),
        );
      } else {
        currentHeight.set(withTiming(height, adjustment));
        isHeightOfContent.set(withTiming(1, adjustment));
        step.set(withTiming(APPEARANCE_STEPS, appearance));
        if (height !== 0) scheduleOnRN(setAnimationFinished, true);
      }
    },
    [targetHeight, visible, withAnimation],
  );

  const report = useEffectEvent(onAppearanceAnimationFinished);
  useEffect(() => {
    if (animationFinished) report();
  }, [animationFinished]);

  const containerStyle = useAnimatedStyle(() => {
    if (minimized) return { minHeight: 0, height: 'auto', maxHeight: NO_LIMIT };
    const height = interpolate(step.get(), [0, 2], [0, currentHeight.get()], Extrapolation.CLAMP);
    const isFree = withAnimation ? animationFinished : isHeightOfContent.get() === 1;
    return {
      overflow: 'hidden',
      minHeight: height,
      height: isFree ? 'auto' : height,
      maxHeight: withAnimation ? step.get() * 10 * NO_LIMIT : NO_LIMIT,
    };
  }, [minimized, withAnimation, animationFinished]);
  const contentStyle = useAnimatedStyle(() => ({
    opacity: interpolate(step.get(), [1, 2], [0, 1], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(step.get(), [0, 1], [0, 1], Extrapolation.CLAMP) }],
  }));
  return { containerStyle, contentStyle, listStyle: { opacity: animationFinished ? 1 : 0 } };
}
