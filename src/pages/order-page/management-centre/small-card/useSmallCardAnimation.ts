import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { makeMutable, withTiming } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import {
  CHEVRON_UP_ICON_SIZE,
  CONTENT_MARGIN,
  DEFAULT_CURVE_ANIMATION,
  EYE_SIZE,
  ICON_SIZE,
} from '../constants';
import { cancelAll, move } from '../move';
import { useCircleProgress } from '../status-icon/useCircleProgress';

export const ICON_GAP = 12;
/** Despite their names, the space to the left of the icon: in the centre, and in the corner. */
export const ICON_OPEN_VERTICAL_PADDING = 20;
export const ICON_VERTICAL_PADDING = 12;
/** How far below its final position the pill starts. */
const HIDDEN_BELOW = 140;

/** The pill's position and animations. */
export type SmallCardHandlers = ReturnType<typeof useSmallCardAnimation>;

export function useSmallCardAnimation() {
  const { width: windowWidth } = useWindowDimensions();
  const [values] = useState(() => ({
    /** Whether the pill belongs in the centre of the screen, or in the corner, where only its icon is visible. */
    shouldBeInCenter: makeMutable(true),
    /** The width of its texts. */
    realContentWidth: makeMutable(0),
    /** The width that it has, or is about to have. */
    width: makeMutable(EYE_SIZE),
    opacity: makeMutable(0),
    translateX: makeMutable(0),
    translateY: makeMutable(HIDDEN_BELOW),
    contentWidth: makeMutable(0),
    contentOpacity: makeMutable(0),
    /** Of the background behind the pill and behind the open card. */
    gradientOpacity: makeMutable(0),
  }));
  const { opacity, translateY, gradientOpacity } = values;
  const [isAside, setIsAside] = useState(false);
  const isRunning = useRef(false);
  const isHidden = useRef(false);

  const place = (toCenter: boolean, isAtOnce = false) => {
    const contentWidth = toCenter ? values.realContentWidth.get() + ICON_GAP + CHEVRON_UP_ICON_SIZE : 0;
    const width = toCenter ? ICON_OPEN_VERTICAL_PADDING + ICON_SIZE + ICON_GAP + contentWidth : EYE_SIZE;
    const go = (to: number) => (isAtOnce ? to : withTiming(to, DEFAULT_CURVE_ANIMATION));
    values.width.set(width);
    values.contentWidth.set(go(contentWidth));
    values.contentOpacity.set(go(toCenter ? 1 : 0));
    values.translateX.set(go(toCenter ? CONTENT_MARGIN + width / 2 - windowWidth / 2 : 0));
    // The list may still be coasting behind the open card, which always needs its background.
    if (!isHidden.current) gradientOpacity.set(go(toCenter ? 1 : 0));
  };
  const setBelongsInCenter = (toCenter: boolean) => {
    values.shouldBeInCenter.set(toCenter);
    setIsAside(!toCenter);
  };
  const moveToCenterPosition = usePersistCallback(() => {
    setBelongsInCenter(true); // the list may have been scrolled before the pill appeared
    place(true, true);
  });
  const followWindow = usePersistCallback(() => {
    if (!isAside && values.realContentWidth.get() > 0) moveToCenterPosition();
  });
  useEffect(followWindow, [followWindow, windowWidth]);

  return {
    ...values,
    /** Longer texts are truncated. */
    maxContentWidth:
      windowWidth -
      2 * CONTENT_MARGIN -
      ICON_OPEN_VERTICAL_PADDING -
      ICON_SIZE -
      2 * ICON_GAP -
      CHEVRON_UP_ICON_SIZE,
    ...useCircleProgress(),
    /** For screen readers, which can't read the texts in the corner. */
    isAside,
    isInCenter: () => !isAside,
    isAnimationRunning: () => isRunning.current,
    setAnimationRunning: (running: boolean) => void (isRunning.current = running),
    moveToCenterPosition,
    showFromDownToUp() {
      opacity.set(1);
      return move('useSmallCardAnimation showFromDownToUp', translateY, 0);
    },
    changePosition: usePersistCallback((toCenter: boolean) => {
      setBelongsInCenter(toCenter);
      place(toCenter);
    }),
    /** Adjusts it to its texts. */
    changeContentSize: () => place(true),
    hide() {
      isHidden.current = true;
      gradientOpacity.set(withTiming(1, DEFAULT_CURVE_ANIMATION));
      return move('useSmallCardAnimation hide', opacity, 0);
    },
    show() {
      isHidden.current = false;
      gradientOpacity.set(withTiming(isAside ? 0 : 1, DEFAULT_CURVE_ANIMATION));
      return move('useSmallCardAnimation show', opacity, 1);
    },
    /** A pill that is moving aside or back still gets there. */
    cancelAllAnimation: () => cancelAll(opacity, gradientOpacity),
  };
}
