import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  clamp,
  interpolate,
  makeMutable,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  ACTION_GROUP_HEIGHT,
  CONTENT_MARGIN,
  EYE_SIZE,
  HANDLE_CONTAINER_HEIGHT,
  HIGH_VELOCITY,
  SPRING_ANIMATION,
} from './constants';
import { move } from './move';

type Pill = { width: Readonly<SharedValue<number>>; translateX: Readonly<SharedValue<number>> };
type Options = {
  pill: Pill;
  /** The distance of the pill from the lower edge. */
  pillBottom: number;
  /** The space below the actions. */
  bottomInset: number;
  /** Called when the customer has swiped the card away. */
  onSwipedAway: () => void;
};

/**
 * Expands the pill into the card: first to its full width, then to its full height. Everything on the card follows
 * these two values, even while it is dragged.
 */
export function useCardMovement({ pill, pillBottom, bottomInset, onSwipedAway }: Options) {
  const window = useWindowDimensions();
  const fullWidth = window.width - 2 * CONTENT_MARGIN;
  /** From 0 (the pill's) to 1. */
  const [width] = useState(() => makeMutable(0));
  const [height] = useState(() => makeMutable(0));
  const [cardHeight] = useState(() => makeMutable(EYE_SIZE));

  const minHeight = HANDLE_CONTAINER_HEIGHT + EYE_SIZE + pillBottom;
  const below = ACTION_GROUP_HEIGHT + bottomInset;
  const maxHeight = useDerivedValue(() => HANDLE_CONTAINER_HEIGHT + cardHeight.get() + below);
  const sheetHeight = useDerivedValue(() => interpolate(height.get(), [0, 1], [minHeight, maxHeight.get()]));

  const sheet = useAnimatedStyle(() => ({ height: sheetHeight.get() }));
  const card = useAnimatedStyle(() => ({
    width: interpolate(width.get(), [0, 1], [pill.width.get(), fullWidth]),
    height: interpolate(height.get(), [0, 1], [EYE_SIZE, cardHeight.get()]),
    // The sheet is as wide as the window, but a pill in the corner isn't at its centre.
    transform: [
      {
        translateX:
          (1 - width.get()) *
          (pill.translateX.get() + window.width / 2 - CONTENT_MARGIN - pill.width.get() / 2),
      },
    ],
  }));
  const content = useAnimatedStyle(() => ({
    opacity: interpolate(height.get(), [1 / 3, 1], [0, 1], 'clamp'),
    transform: [{ translateY: (height.get() - 1) * (cardHeight.get() - EYE_SIZE) }],
  }));
  const handle = useAnimatedStyle(() => ({ opacity: interpolate(height.get(), [0.5, 1], [0, 1], 'clamp') }));
  const actions = useAnimatedStyle(() => ({
    opacity: interpolate(height.get(), [0, 0.5], [0, 1], 'clamp'),
    transform: [{ translateY: (1 - height.get()) * (ACTION_GROUP_HEIGHT / 2) }],
  }));

  const swipe = Gesture.Pan()
    .shouldCancelWhenOutside(false)
    .onUpdate(({ translationY }) => {
      height.set(clamp(1 - translationY / (maxHeight.get() - minHeight), 0, 1));
    })
    .onEnd(({ translationY, velocityY }) => {
      const isAway = translationY > 0 && (translationY > maxHeight.get() / 4 || velocityY > HIGH_VELOCITY);
      if (isAway) scheduleOnRN(onSwipedAway);
      else height.set(withSpring(1, SPRING_ANIMATION));
    });

  return {
    styles: { sheet, card, handle, actions },
    /** How much of its full width it has, from 0 to 1. */
    opening: width,
    sheetHeight,
    swipe,
    /** For the advice on the card. */
    advice: {
      width: fullWidth,
      maxHeight: window.height - ACTION_GROUP_HEIGHT - HANDLE_CONTAINER_HEIGHT - 100,
      style: content,
      onHeightChange(measured: number) {
        const next = Math.ceil(measured);
        cardHeight.set(height.get() === 1 ? withSpring(next, SPRING_ANIMATION) : next);
      },
    },
    reset() {
      cancelAnimation(width);
      cancelAnimation(height);
      width.set(0);
      height.set(0);
    },
    widen: () => move(width, 1),
    grow: () => move(height, 1, 'spring'),
    shrink: () => move(height, 0),
    narrow: () => move(width, 0),
  };
}
