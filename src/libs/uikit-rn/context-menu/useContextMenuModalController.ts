import type { RefObject } from 'react';
import { Keyboard, useWindowDimensions, type View } from 'react-native';
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { fade } from '../animation/motion';
import { getCardPlace, getCardTop } from './geometry';
import { useControllableState } from './useControllableState';

const opening = { duration: 150, easing: Easing.in(Easing.out(Easing.ease)) };

type Options = {
  isOpenExternal?: boolean;
  /** The size of the card. */
  contentSize: { width: number; height: number };
  toggleButtonRef: RefObject<View | null>;
  onOpenPress?: (isOpen: boolean) => void;
  horizontalPosition: 'left' | 'right';
};

export function useContextMenuModalController({
  isOpenExternal,
  contentSize,
  toggleButtonRef,
  onOpenPress,
  horizontalPosition,
}: Options) {
  const reducesMotion = useReducedMotion();
  const screenBottom = useWindowDimensions().height - useSafeAreaInsets().bottom;
  const openingProgress = useSharedValue(0);
  const positionY = useSharedValue(0);
  const [isVisible, setIsVisible] = useControllableState({
    value: isOpenExternal,
    defaultValue: false,
    onChange: onOpenPress,
  });

  // This callback also runs when another animation replaces this one, so a second tap outside closes the menu at
  // once.
  const animateTo = (progress: 0 | 1) =>
    openingProgress.set(
      withTiming(progress, reducesMotion ? fade : opening, () => scheduleOnRN(setIsVisible, progress === 1)),
    );
  const handlePress = () => {
    if (isVisible) return animateTo(0);
    Keyboard.dismiss();
    toggleButtonRef.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
      positionY.set(getCardTop({ bottom: pageY + height, cardHeight: contentSize.height, screenBottom }));
      animateTo(1);
    });
  };

  const containerStyle = useAnimatedStyle(() => {
    const { side, top, scale, opacity } = getCardPlace({
      progress: reducesMotion ? 1 : openingProgress.get(),
      size: contentSize,
      positionY: positionY.get(),
    });
    return {
      [horizontalPosition]: side,
      top,
      transform: [{ scale }],
      opacity: reducesMotion ? openingProgress.get() : opacity,
    };
  });
  return { isVisible, handlePress, containerStyle };
}
