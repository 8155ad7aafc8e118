// How a card's elements move to the order's screen and back. If an element has a different size there, it is drawn
// twice, once in each size, with one copy fading out and the other fading in.
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { clamp, interpolate, type SharedValue } from 'react-native-reanimated';
import {
  headingSizeStyle,
  moved,
  onTheWay,
  resized,
  type TransitionStyle,
  useScreenTransition,
  VOVERO_SUMMARY_SCALEX_GESTURE_VALUE,
} from '@libs/navigation';
import type { HeadingSize } from '@libs/uikit-rn';
import { type Counts, useOrderCardTitleHeading } from './titleHeading';

const inCorner = { position: 'absolute', top: 0, left: 0 } as const;

/** The scale of a screen that is being dragged down. */
export function scaleOfScreen(dragged: number): number {
  'worklet';
  return onTheWay(dragged, 1, VOVERO_SUMMARY_SCALEX_GESTURE_VALUE);
}

type Progress = Readonly<SharedValue<number>> | undefined;
const useBackGesture = (routeKey: string): Progress => useScreenTransition(routeKey)?.gesture.progress;

const appear: TransitionStyle = ({ position, startPositionSize: start, endPositionSize: end }) => {
  'worklet';
  const way = clamp(position, 0, 1);
  return {
    ...inCorner,
    width: end.width,
    opacity: way,
    transform: [
      { translateX: onTheWay(way, start.x, end.x) },
      // Slightly ahead of the text it replaces.
      { translateY: interpolate(position, [-0.05, 1], [start.y, end.y], 'clamp') },
    ],
  };
};

const disappear: TransitionStyle = ({ position, startPositionSize: start, endPositionSize: end }) => {
  'worklet';
  const way = clamp(position, 0, 1);
  return {
    ...inCorner,
    width: start.width,
    opacity: 1 - way,
    transform: moved(way, start, end),
  };
};

export const useSharedAppearanceAnimation = (): TransitionStyle => appear;
export const useSharedDisappearanceStyle = (): TransitionStyle => disappear;

/**
 * The title of a dragged screen is measured while shrunk. It is drawn at full width and scaled, so that its line
 * breaks don't change.
 */
const titleDisappears =
  (gesture: Progress): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end }) => {
    'worklet';
    const scale = scaleOfScreen(clamp(gesture?.get() ?? 0, 0, 1));
    const width = start.width / scale;
    const height = start.height / scale;
    const aside = (width - start.width) / 2;
    return {
      ...inCorner,
      width,
      opacity: 1 - clamp(position, 0, 1),
      transform: [
        { translateX: onTheWay(position, start.x, end.x) - aside },
        {
          translateY: interpolate(
            position,
            [0, 1.05],
            [start.y - (height - start.height) / 2, end.y],
            'clamp',
          ),
        },
        { scale },
      ],
    };
  };

const statusDisappears =
  (gesture: Progress, windowWidth: number): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end }) => {
    'worklet';
    const scale = scaleOfScreen(clamp(gesture?.get() ?? 0, 0, 1));
    const aside = (windowWidth - windowWidth * scale) / 2;
    return {
      ...inCorner,
      opacity: 1 - position,
      transform: [
        ...moved(position, { x: start.x - aside, y: start.y }, { x: end.x - aside, y: end.y }),
        { scale },
      ],
    };
  };

/** `routeKey` identifies the order's screen. */
export function useOrderScreenTitleDisappearance(routeKey: string): TransitionStyle {
  const gesture = useBackGesture(routeKey);
  return useMemo(() => titleDisappears(gesture), [gesture]);
}

export function useOrderScreenStatusDisappearance(routeKey: string): TransitionStyle {
  const gesture = useBackGesture(routeKey);
  const { width } = useWindowDimensions();
  return useMemo(() => statusDisappears(gesture, width), [gesture, width]);
}

const indicatorsAppear: TransitionStyle = ({ position, startPositionSize: start, endPositionSize: end }) => {
  'worklet';
  return {
    opacity: position,
    transform: moved(position, start, end),
  };
};

export const useOrderCardIndicatorsSharedStyle = (): TransitionStyle => indicatorsAppear;

const titleContainerMoves =
  (gesture: Progress): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end }) => {
    'worklet';
    const scale = scaleOfScreen(gesture?.get() ?? 0);
    const way = clamp(position, 0, 1);
    return {
      ...inCorner,
      width: onTheWay(way, start.width * scale * 1.1, end.width),
      height: 1.2 * onTheWay(way, start.height * scale, end.height),
      transform: moved(position, start, end),
    };
  };

export function useOrderCardTitleContainerSharedStyle(routeKey: string): TransitionStyle {
  const gesture = useBackGesture(routeKey);
  return useMemo(() => titleContainerMoves(gesture), [gesture]);
}

type TitleSizes = Counts & { title: string; initialSize: HeadingSize; routeKey: string };

/** Changes a title from its size on a screen, which may be shrunk, to its size on the card. */
export function useOrderCardTitleSharedStyle({
  initialSize,
  routeKey,
  ...card
}: TitleSizes): TransitionStyle {
  const { size } = useOrderCardTitleHeading(card);
  const scaleProgress = useBackGesture(routeKey);
  return useMemo(
    () =>
      headingSizeStyle({
        titleSize: initialSize,
        nextTitleSize: size,
        scaleProgress,
        scaleInterpolation: [
          [0, 1],
          [1, VOVERO_SUMMARY_SCALEX_GESTURE_VALUE],
        ],
      }),
    [initialSize, size, scaleProgress],
  );
}

/** Moves an element and changes its size. */
export const orderCardResizeStyle =
  ({ additionalStyle }: { additionalStyle?: ReturnType<TransitionStyle> } = {}): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end }) => {
    'worklet';
    return {
      top: 0,
      left: 0,
      ...resized(position, start, end),
      ...additionalStyle,
    };
  };
