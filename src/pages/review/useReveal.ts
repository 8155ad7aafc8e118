import { useEffect } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from '@libs/navigation';
import { useReviewScreenFooterHeight } from './ReviewScreenFooter';
import { REVIEW_SCREEN_HEADER_HEIGHT } from './ReviewScreenHeader';
import { RATE_FORM_HEIGHT } from './ReviewScreenRateForm';

const timing = {
  duration: Dimensions.get('screen').height < 700 ? 400 : 600,
  easing: Easing.inOut(Easing.ease),
};

/** Starts `distance` below its final position. */
const useRise = (progress: SharedValue<number>, distance: number) =>
  useAnimatedStyle(() => ({ transform: [{ translateY: (1 - progress.get()) * distance }] }));

/**
 * Without a rating, only the stars are visible, in the middle of the screen. Once there is one, they make room for
 * the form, which slides in from below. If there is a rating from the start, nothing moves.
 */
export function useReveal(hasMark: boolean) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const footerHeight = useReviewScreenFooterHeight();
  const progress = useSharedValue(hasMark ? 1 : 0);
  useEffect(() => {
    if (hasMark) progress.set(withTiming(1, timing));
  }, [hasMark, progress]);

  const heightBelowHeader = height - top - REVIEW_SCREEN_HEADER_HEIGHT;
  return {
    stars: useRise(progress, heightBelowHeader - (height + RATE_FORM_HEIGHT) / 2),
    form: useRise(progress, heightBelowHeader + footerHeight),
    footer: useRise(progress, footerHeight),
  };
}
