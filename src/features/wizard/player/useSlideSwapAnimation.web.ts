import { useEffect, useState } from 'react';
import {
  Easing,
  FadeIn,
  FadeOut,
  ReduceMotion,
  SlideInLeft,
  SlideInRight,
  SlideOutLeft,
  SlideOutRight,
  useReducedMotion,
} from 'react-native-reanimated';
import type { SlideSwap, SlideSwapOptions } from './slideSwap';
import { type SlideDirection, useSlideMovementsData } from './wizardData';

/** About as long as the spring animation on phones, with a similar start. */
const duration = 350;
const easing = Easing.bezier(0.2, 0.8, 0.3, 1);
const fade = 200;

const slides = { right: [SlideInRight, SlideOutLeft], left: [SlideInLeft, SlideOutRight] } as const;

/**
 * Browsers only support predefined animations, so the direction is chosen during rendering. It changes while the
 * next slide is still loading.
 */
export function useSlideSwapAnimation({ enteringAnimationCompleted }: SlideSwapOptions = {}): SlideSwap {
  const { nextSlideDirection } = useSlideMovementsData();
  const reducesMotion = useReducedMotion();
  const [direction, setDirection] = useState<SlideDirection>(() => nextSlideDirection.get());
  const [isFirst] = useState(direction === 'landed');
  useEffect(() => {
    const id = Math.random();
    nextSlideDirection.addListener(id, setDirection);
    return () => nextSlideDirection.removeListener(id);
  }, [nextSlideDirection]);
  useEffect(() => {
    if (isFirst) enteringAnimationCompleted?.();
  }, [isFirst, enteringAnimationCompleted]);

  if (direction === 'landed' || direction === 'closed') return {};
  const [In, Out] = slides[direction];
  const entering = reducesMotion
    ? FadeIn.duration(fade).reduceMotion(ReduceMotion.Never)
    : In.duration(duration).easing(easing);
  const exiting = reducesMotion
    ? FadeOut.duration(fade).reduceMotion(ReduceMotion.Never)
    : Out.duration(duration).easing(easing);
  return { entering: entering.withCallback(() => enteringAnimationCompleted?.()), exiting };
}
