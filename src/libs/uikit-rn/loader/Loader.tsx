import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Icon24Loader } from '../icons';
import { useTheme } from '../theme';
import type { ColorToken } from '../tokens';

const turn = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };
const breath = { from: { opacity: 1 }, '50%': { opacity: 0.3 }, to: { opacity: 1 } };

type LoaderProps = { width?: number; height?: number; color?: ColorToken };

/** A spinner that rotates once a second. */
export function Loader({ width = 24, height = 24, color }: LoaderProps) {
  const { colors } = useTheme();
  const animationName = useReducedMotion() ? breath : turn;
  return (
    <Animated.View
      accessible
      testID="uiLoader"
      role="progressbar"
      aria-label="Загрузка"
      style={{
        width,
        height,
        animationName,
        animationDuration: '1s',
        animationIterationCount: 'infinite',
        animationTimingFunction: 'linear',
      }}
    >
      <Icon24Loader width={width} height={height} color={color && colors[color]} />
    </Animated.View>
  );
}
