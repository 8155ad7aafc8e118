import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  interpolate,
  makeMutable,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import {
  CHEVRON_UP_ICON_SIZE,
  CONTENT_MARGIN,
  DEFAULT_CURVE_ANIMATION,
  EYE_SIZE,
  ICON_SIZE,
} from './constants';
import { move } from './move';

export const ICON_GAP = 12;
/** Despite their names, the space to the left of the icon: in the centre, and in the corner. */
const ICON_OPEN_VERTICAL_PADDING = 20;
const ICON_VERTICAL_PADDING = 12;
/** How far below its final position the pill starts. */
const HIDDEN_BELOW = 140;

/** The pill's position and animations. */
export type SmallCardHandlers = ReturnType<typeof useSmallCardAnimation>;

export function useSmallCardAnimation() {
  const { width: windowWidth } = useWindowDimensions();
  /** From 0 (in the corner, where only the icon is visible) to 1 (in the centre). */
  const place = useSharedValue(1);
  const textWidth = useSharedValue(0);
  const opacity = useSharedValue(0);
  const translateY = useSharedValue(HIDDEN_BELOW);
  const [shouldBeInCenter] = useState(() => makeMutable(true));
  const [isInCenter, setIsInCenter] = useState(true);

  const contentWidth = useDerivedValue(
    () => place.get() * (textWidth.get() + ICON_GAP + CHEVRON_UP_ICON_SIZE),
  );
  const iconInset = useDerivedValue(() =>
    interpolate(place.get(), [0, 1], [ICON_VERTICAL_PADDING, ICON_OPEN_VERTICAL_PADDING]),
  );
  const width = useDerivedValue(() =>
    Math.max(EYE_SIZE, iconInset.get() + ICON_SIZE + ICON_GAP + contentWidth.get()),
  );
  /** Longer texts are truncated. */
  const textRoom =
    windowWidth -
    2 * CONTENT_MARGIN -
    ICON_OPEN_VERTICAL_PADDING -
    ICON_SIZE -
    2 * ICON_GAP -
    CHEVRON_UP_ICON_SIZE;
  const translateX = useDerivedValue(
    () => -place.get() * (windowWidth / 2 - CONTENT_MARGIN - width.get() / 2),
  );

  /** Slides in the pill once its text has been measured, and then adjusts it to the text. */
  const followText = (textIsWide: number) => {
    if (textWidth.get() > 0) return textWidth.set(withTiming(textIsWide, DEFAULT_CURVE_ANIMATION));
    textWidth.set(textIsWide);
    opacity.set(1);
    translateY.set(withTiming(0, DEFAULT_CURVE_ANIMATION));
  };
  const changePosition = usePersistCallback((toCenter: boolean) => {
    shouldBeInCenter.set(toCenter);
    setIsInCenter(toCenter);
    place.set(withTiming(toCenter ? 1 : 0, DEFAULT_CURVE_ANIMATION));
  });
  const hide = () => move(opacity, 0);
  const show = () => move(opacity, 1);
  return {
    place,
    opacity,
    translateY,
    contentWidth,
    iconInset,
    textRoom,
    width,
    translateX,
    shouldBeInCenter,
    isInCenter,
    followText,
    changePosition,
    hide,
    show,
  };
}
