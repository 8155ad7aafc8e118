import { useId } from 'react';
import { View, type ViewProps } from 'react-native';
import Svg, { Defs, LinearGradient, type LinearGradientProps, Rect, Stop } from 'react-native-svg';

type Point = readonly [x: number, y: number];
const leftTop: Point = [0, 0];
const rightTop: Point = [100, 0];

type GradientProps = ViewProps & {
  colors: readonly string[];
  /** The position of each colour between `start` and `end`, in per cent. */
  locations: readonly number[];
  /** From 0 to 1. Colours without a value are opaque. */
  opacityColors?: readonly number[];
  /** In per cent of the box. */
  start?: Point;
  end?: Point;
  gradientTransform?: LinearGradientProps['gradientTransform'];
};

/** Fills its box with a linear gradient. */
export function Gradient({
  colors,
  locations,
  opacityColors,
  start = leftTop,
  end = rightTop,
  gradientTransform,
  ...props
}: GradientProps) {
  const id = `grad${useId()}`; // in a browser, all drawings on a page share the same IDs
  return (
    <View {...props}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient
            id={id}
            x1={`${start[0]}%`}
            y1={`${start[1]}%`}
            x2={`${end[0]}%`}
            y2={`${end[1]}%`}
            gradientTransform={gradientTransform}
          >
            {colors.map((color, index) => (
              <Stop
                key={locations[index]}
                offset={`${locations[index]}%`}
                stopColor={color}
                stopOpacity={opacityColors?.[index] ?? 1}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Rect x="0" y="0" width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
