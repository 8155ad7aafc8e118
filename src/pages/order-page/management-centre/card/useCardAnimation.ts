import { useState } from 'react';
import { interpolate, makeMutable, type SharedValue, withTiming } from 'react-native-reanimated';
import { ANIMATION_DURATION, CONTENT_MARGIN, DEFAULT_CURVE_ANIMATION, EYE_SIZE } from '../constants';
import { cancelAll, move } from '../move';
import { type BottomSheetAnimationHandlers, useSheetFollower } from './useBottomSheetAnimation';

type Options = {
  bottomSheetAnimation: BottomSheetAnimationHandlers;
  /** The height that the advice needs. */
  cardHeight: SharedValue<number>;
  smallCardWidth: SharedValue<number>;
};

export type CardAnimationHandlers = ReturnType<typeof useCardAnimation>;

const fading = { duration: ANIMATION_DURATION / 2 };

/** The card with the advice. It starts with the pill's size, and its content fades in as it grows. */
export function useCardAnimation({ bottomSheetAnimation, cardHeight, smallCardWidth }: Options) {
  const fullWidth = bottomSheetAnimation.fullWidth - 2 * CONTENT_MARGIN;
  const [values] = useState(() => ({
    width: makeMutable(EYE_SIZE),
    height: makeMutable(EYE_SIZE),
    opacityContent: makeMutable(0),
    translateYContent: makeMutable(0),
  }));
  const { width, height, opacityContent, translateYContent } = values;
  return {
    ...values,
    resetValues() {
      width.set(smallCardWidth.get());
      height.set(EYE_SIZE);
      opacityContent.set(0);
    },
    expandToFullWidth: () => move('useCardAnimation expandToFullWidth', width, fullWidth),
    expandToFullHeight() {
      opacityContent.set(withTiming(1, fading));
      translateYContent.set(0);
      return move('useCardAnimation expandToFullHeight', height, cardHeight.get(), 'spring');
    },
    shrinkToMinWidth: () => move('useCardAnimation shrinkToMinWidth', width, smallCardWidth.get()),
    shrinkToMinHeight() {
      opacityContent.set(withTiming(0, fading));
      translateYContent.set(withTiming(EYE_SIZE - cardHeight.get(), DEFAULT_CURVE_ANIMATION));
      return move('useCardAnimation shrinkToMinHeight', height, EYE_SIZE);
    },
    cancelAllAnimation: () => cancelAll(height, width, opacityContent, translateYContent),
  };
}

/** Lets the card shrink with the sheet that somebody drags down. */
export function useCardFollowingSheet(
  { height, opacityContent, translateYContent }: CardAnimationHandlers,
  sheet: BottomSheetAnimationHandlers,
  cardHeight: SharedValue<number>,
): void {
  const { minHeight } = sheet;
  useSheetFollower(sheet, (sheetHeight, maxHeight) => {
    'worklet';
    const full = cardHeight.get();
    const now = interpolate(sheetHeight, [minHeight, maxHeight], [EYE_SIZE, full], 'clamp');
    height.set(now);
    opacityContent.set(interpolate(sheetHeight, [maxHeight / 1.5, maxHeight], [0, 1], 'clamp'));
    translateYContent.set(now - full);
  });
}
