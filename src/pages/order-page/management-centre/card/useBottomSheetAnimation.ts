import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { makeMutable, type SharedValue, useAnimatedReaction, withTiming } from 'react-native-reanimated';
import {
  ACTION_GROUP_HEIGHT,
  CONTENT_MARGIN,
  DEFAULT_CURVE_ANIMATION,
  EYE_SIZE,
  HANDLE_CONTAINER_HEIGHT,
  HANDLE_CONTAINER_OFFSET,
} from '../constants';
import { cancelAll, move } from '../move';
import type { SmallCardHandlers } from '../small-card/useSmallCardAnimation';
import { EYE_ABOVE_LABELS, useEyeBottomPositions } from '../useEyeBottomPositions';
import { sheetDrag } from './sheetDrag';

type Options = {
  /** The height that the advice needs. */
  cardHeight: SharedValue<number>;
  smallCardHandlers: Pick<SmallCardHandlers, 'translateX' | 'width'>;
};

export type BottomSheetAnimationHandlers = ReturnType<typeof useBottomSheetAnimation>;

/**
 * The sheet with the card and its actions. It expands from the pill, first to its full width and then to its full
 * height, and can be dragged.
 */
export function useBottomSheetAnimation({ cardHeight, smallCardHandlers: pill }: Options) {
  const { width: fullWidth } = useWindowDimensions();
  const eyeBottom = useEyeBottomPositions();
  /** When it is as small as the pill. */
  const minHeight = HANDLE_CONTAINER_HEIGHT + EYE_SIZE + eyeBottom;
  const aroundCard = HANDLE_CONTAINER_HEIGHT + ACTION_GROUP_HEIGHT + eyeBottom - EYE_ABOVE_LABELS;
  const isRunning = useRef(false);
  const [values] = useState(() => ({
    width: makeMutable(0),
    height: makeMutable(0),
    maxHeight: makeMutable(0),
    translateX: makeMutable(0),
    opacityHandleIndicator: makeMutable(0),
    translateYHandleIndicator: makeMutable(0),
    isExpandedToFullHeight: makeMutable(false),
    isDragging: makeMutable(false),
    /** How far and how fast the last drag moved it down. */
    gestureTranslationY: makeMutable(0),
    gestureVelocity: makeMutable(0),
  }));
  const { width, height, maxHeight, translateX, opacityHandleIndicator, translateYHandleIndicator } = values;
  const { isExpandedToFullHeight, isDragging, gestureTranslationY } = values;

  const moveWidth = (name: string, to: number, x: number) =>
    Promise.all([move(name, width, to), move(name, translateX, x)]);
  const moveHandle = (isShown: boolean) => {
    opacityHandleIndicator.set(withTiming(isShown ? 1 : 0, DEFAULT_CURVE_ANIMATION));
    translateYHandleIndicator.set(withTiming(isShown ? 0 : HANDLE_CONTAINER_OFFSET, DEFAULT_CURVE_ANIMATION));
  };

  const isOutgrown = () => {
    'worklet';
    const difference = cardHeight.get() + aroundCard - maxHeight.get();
    return isExpandedToFullHeight.get() && !isDragging.get() && Math.abs(difference) >= 1;
  };

  return {
    ...values,
    minHeight,
    fullWidth,
    isAnimationRunning: () => isRunning.current,
    setAnimationRunning: (running: boolean) => void (isRunning.current = running),
    /** Makes it as small as the pill. */
    resetValues() {
      width.set(pill.width.get() + 2 * CONTENT_MARGIN);
      translateX.set(pill.translateX.get());
      height.set(minHeight);
      maxHeight.set(minHeight);
      opacityHandleIndicator.set(0);
      translateYHandleIndicator.set(HANDLE_CONTAINER_OFFSET);
      isExpandedToFullHeight.set(false);
      gestureTranslationY.set(0);
    },
    expandToFullWidth: () => moveWidth('useBottomSheetAnimation expandToFullWidth', fullWidth, 0),
    async expandToFullHeight() {
      const full = cardHeight.get() + aroundCard;
      isExpandedToFullHeight.set(false);
      maxHeight.set(full);
      moveHandle(true);
      await move('useBottomSheetAnimation expandToFullHeight', height, full, 'spring');
      if (!isRunning.current) isExpandedToFullHeight.set(true); // otherwise, it has begun to close
    },
    shrinkToMinHeight() {
      isExpandedToFullHeight.set(false);
      moveHandle(false);
      return move('useBottomSheetAnimation shrinkToMinHeight', height, minHeight);
    },
    shrinkToMinWidth: () =>
      moveWidth(
        'useBottomSheetAnimation shrinkToMinWidth',
        pill.width.get() + 2 * CONTENT_MARGIN,
        pill.translateX.get(),
      ),
    cancelAllAnimation: () =>
      cancelAll(width, height, translateX, opacityHandleIndicator, translateYHandleIndicator),

    ...sheetDrag(values, minHeight),
    /** Whether the advice has changed its height since the sheet was opened. */
    isOutgrown,
  };
}

/**
 * Calls `follow` whenever the height of the sheet changes because somebody drags it or has let it go. At other times,
 * everything on the sheet has its own animations.
 */
export function useSheetFollower(
  { height, maxHeight, isDragging, isExpandedToFullHeight }: BottomSheetAnimationHandlers,
  follow: (height: number, maxHeight: number) => void,
): void {
  useAnimatedReaction(
    () => (isDragging.get() || isExpandedToFullHeight.get() ? height.get() : null),
    (now) => {
      if (now !== null) follow(now, maxHeight.get());
    },
  );
}
