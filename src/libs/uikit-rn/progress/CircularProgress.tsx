import { View } from 'react-native';
import Animated, { useAnimatedProps, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from '../theme';
import type { ColorToken } from '../tokens';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const size = 64;
const strokeWidth = 4;
const radius = (size - strokeWidth) / 2;
const length = 2 * Math.PI * radius;
const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };

type CircularProgressProps = {
  /** In percent. */
  value: number;
  /** The colour of the ring. The completed part is drawn on top in a dark colour. */
  color?: ColorToken;
};

/** A ring that shows progress. */
export function CircularProgress({ value, color = 'g200' }: CircularProgressProps) {
  const { colors } = useTheme();
  const share = Math.min(Math.max(value, 0), 100) / 100;
  const arc = useAnimatedProps(() => ({
    strokeDashoffset: withTiming(length * (1 - share), { duration: 150 }),
  }));
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Загрузка"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * share)}
    >
      <Svg width={size} height={size} style={{ transform: [{ rotate: '-90deg' }] }}>
        <Circle {...ring} stroke={colors[color]} />
        <AnimatedCircle
          {...ring}
          animatedProps={arc}
          stroke={colors.g500}
          strokeDasharray={length}
          strokeLinecap="round"
        />
      </Svg>
    </View>
  );
}
