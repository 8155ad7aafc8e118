import { interpolate } from 'react-native-reanimated';
import type { TransitionStyle } from './SharedElementTransition';

type TextStyleOptions = {
  marginVerticalEnd?: number;
  marginHorizontalEnd?: number;
  /** Positions, and the opacity at each. */
  opacityInterpolation?: [positions: number[], opacities: number[]];
};

/** Moves a text and gives it its new width, but keeps its height. */
export const textStyle =
  ({
    marginVerticalEnd = 0,
    marginHorizontalEnd = 0,
    opacityInterpolation,
  }: TextStyleOptions = {}): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end, insetsTop }) => {
    'worklet';
    const between = (from: number, to: number) => interpolate(position, [0, 1], [from, to]);
    return {
      top: 0,
      left: 0,
      width: between(start.width, end.width - marginHorizontalEnd),
      height: start.height,
      opacity: opacityInterpolation ? interpolate(position, ...opacityInterpolation) : 1,
      transform: [
        { translateX: between(start.x, end.x + marginHorizontalEnd) },
        { translateY: between(start.y - insetsTop, end.y - insetsTop + marginVerticalEnd) },
      ],
    };
  };
