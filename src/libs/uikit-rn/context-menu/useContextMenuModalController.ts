import { type RefObject, useEffect } from 'react';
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
import { usePersistCallback } from '@core/hooks';
import { fade } from '../animation/motion';
import { getCardPlace, getCardTop } from './geometry';

const opening = { duration: 150, easing: Easing.in(Easing.out(Easing.ease)) };

type Options = {
  isVisible: boolean;
  /** Called when an animation ends. */
  setIsVisible: (isVisible: boolean) => void;
  /** The size of the card. */
  contentSize: { width: number; height: number };
  toggleButtonRef: RefObject<View | null>;
  horizontalPosition: 'left' | 'right';
};

export function useContextMenuModalController({
  isVisible,
  setIsVisible,
  contentSize,
  toggleButtonRef,
  horizontalPosition,
}: Options) {
  const reducesMotion = useReducedMotion();
  const screenBottom = useWindowDimensions().height - useSafeAreaInsets().bottom;
  const openingProgress = useSharedValue(0);
  const positionY = useSharedValue(0);

  // This callback also runs when another animation replaces this one, so a second tap outside closes the menu
  // immediately.
  const animateTo = (progress: 0 | 1) =>
    openingProgress.set(
      withTiming(progress, reducesMotion ? fade : opening, () => scheduleOnRN(setIsVisible, progress === 1)),
    );
  const open = () => {
    Keyboard.dismiss();
    toggleButtonRef.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
      positionY.set(getCardTop({ bottom: pageY + height, cardHeight: contentSize.height, screenBottom }));
      animateTo(1);
    });
  };
  const handlePress = () => (isVisible ? animateTo(0) : open());
  const openIfClosed = usePersistCallback(() => {
    if (openingProgress.get() === 0) open();
  });
  // The caller can also open the menu itself.
  useEffect(() => {
    if (isVisible) openIfClosed();
  }, [isVisible, openIfClosed]);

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
  return { open, handlePress, containerStyle };
}
