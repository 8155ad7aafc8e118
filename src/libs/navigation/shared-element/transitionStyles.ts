// How an element looks while it moves between screens.
import { interpolate, type SharedValue } from 'react-native-reanimated';
import { type BodySize, type HeadingSize, TOKENS } from '@libs/uikit-rn/tokens';
import type { Rectangle } from './measurePlaces';
import { VOVERO_SUMMARY_SCALEY_GESTURE_VALUE } from './scaleScreenStyle';
import type { TransitionStyle } from './transitions';

type Point = Pick<Rectangle, 'x' | 'y'>;

/** Positions, and the value at each. */
type Points = [positions: number[], values: number[]];

/** Interpolates between `from` at position 0 and `to` at position 1. */
export function onTheWay(position: number, from: number, to: number): number {
  'worklet';
  return from + (to - from) * position;
}

/** Moves an element from one place to another. */
export function moved(position: number, start: Point, end: Point) {
  'worklet';
  return [
    { translateX: onTheWay(position, start.x, end.x) },
    { translateY: onTheWay(position, start.y, end.y) },
  ];
}

/** Also changes its size to that of the destination. */
export function resized(position: number, start: Rectangle, end: Rectangle) {
  'worklet';
  return {
    width: onTheWay(position, start.width, end.width),
    height: onTheWay(position, start.height, end.height),
    transform: moved(position, start, end),
  };
}

/** Keeps the element still while the others move. */
export const emptyStyle: TransitionStyle = () => {
  'worklet';
  return {};
};

/** Moves an element without resizing it. */
export const moveStyle =
  ({ insetsTop = 0 }: { insetsTop?: number } = {}): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end }) => {
    'worklet';
    return { top: 0, left: 0, transform: moved(position, start, { x: end.x, y: end.y + insetsTop }) };
  };

type OverlayOptions = { opacityInterpolation?: Points; additionalStyle?: ReturnType<TransitionStyle> };

/** Stretches an element and its content to cover the destination. */
export const overlayStyle =
  ({ opacityInterpolation, additionalStyle }: OverlayOptions = {}): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end, insetsTop }) => {
    'worklet';
    const scaleX = end.width / start.width;
    const scaleY = end.height / start.height;
    // Scaling is centred.
    const target = {
      x: end.x + (start.width / 2) * (scaleX - 1),
      y: end.y + (start.height / 2) * (scaleY - 1) - insetsTop,
    };
    return {
      top: 0,
      left: 0,
      width: start.width,
      height: start.height,
      opacity: opacityInterpolation ? interpolate(position, ...opacityInterpolation) : 1,
      transform: [
        ...moved(position, { x: start.x, y: start.y - insetsTop }, target),
        { scaleX: onTheWay(position, 1, scaleX) },
        { scaleY: onTheWay(position, 1, scaleY) },
      ],
      ...additionalStyle,
    };
  };

type TextStyleOptions = {
  marginVerticalEnd?: number;
  marginHorizontalEnd?: number;
  opacityInterpolation?: Points;
};

/** Moves a text and changes its width, but keeps its height. */
export const textStyle =
  ({
    marginVerticalEnd = 0,
    marginHorizontalEnd = 0,
    opacityInterpolation,
  }: TextStyleOptions = {}): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end, insetsTop }) => {
    'worklet';
    return {
      top: 0,
      left: 0,
      width: onTheWay(position, start.width, end.width - marginHorizontalEnd),
      height: start.height,
      opacity: opacityInterpolation ? interpolate(position, ...opacityInterpolation) : 1,
      transform: moved(
        position,
        { x: start.x, y: start.y - insetsTop },
        { x: end.x + marginHorizontalEnd, y: end.y - insetsTop + marginVerticalEnd },
      ),
    };
  };

type Font = { fontSize: number; lineHeight: number; letterSpacing: number };
type Progress = Readonly<SharedValue<number>>;

/** Changes one text size into another. The first text may have shrunk with its screen during a back gesture. */
const fontStyle =
  (start: Font, end: Font, gesture: Progress | undefined, [positions, scales]: Points): TransitionStyle =>
  ({ position }) => {
    'worklet';
    const scale = interpolate(gesture?.get() ?? 0, positions, scales);
    return {
      fontSize: onTheWay(position, start.fontSize * scale, end.fontSize),
      lineHeight: onTheWay(position, start.lineHeight * scale, end.lineHeight),
      letterSpacing: onTheWay(position, start.letterSpacing, end.letterSpacing),
    };
  };

type HeadingSizeOptions = {
  titleSize: HeadingSize;
  nextTitleSize: HeadingSize;
  /** The progress of the back gesture on the heading's screen. */
  scaleProgress?: Progress;
  /** The heading's scale at certain points of that gesture. */
  scaleInterpolation?: Partial<Points>;
};

export const headingSizeStyle = ({
  titleSize,
  nextTitleSize,
  scaleProgress,
  scaleInterpolation: [positions = [0, 1], scales = [1, 1]] = [],
}: HeadingSizeOptions): TransitionStyle => {
  const { heading } = TOKENS.deprecatedFonts;
  return fontStyle(heading[titleSize], heading[nextTitleSize], scaleProgress, [positions, scales]);
};

export const typographySizeStyle = (
  textSize: BodySize,
  nextTextSize: BodySize,
  gestureProgress?: Progress,
): TransitionStyle => {
  const { body } = TOKENS.deprecatedFonts;
  const scales = [1, VOVERO_SUMMARY_SCALEY_GESTURE_VALUE];
  return fontStyle(body[textSize], body[nextTextSize], gestureProgress, [[0, 1], scales]);
};
