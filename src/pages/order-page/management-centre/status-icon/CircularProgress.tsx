import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { type ColorToken, useTheme } from '@libs/uikit-rn';
import { ICON_SIZE } from '../constants';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const CIRCLE_ANIMATION_DURATION = 1200;
const STROKE = 2;
const INNER_RADIUS = ICON_SIZE / 2 - STROKE;
const LENGTH = 2 * Math.PI * INNER_RADIUS;

/** A circle that starts and ends at the top. An arc can't end where it starts, so it ends just beside it. */
function makeSvgPath(clockwise: boolean): string {
  const top = `${ICON_SIZE / 2} ${STROKE}`;
  const besideTop = `${ICON_SIZE / 2 - 0.001} ${STROKE}`;
  const [start, end] = clockwise ? [top, besideTop] : [besideTop, top];
  return `M ${start} A ${INNER_RADIUS} ${INNER_RADIUS} 0 1 ${clockwise ? 1 : 0} ${end}`;
}

type CircularProgressProps = {
  color: ColorToken;
  clockwise: boolean;
  opacityValue: SharedValue<number>;
  /** From 0 (the whole circle) to 1 (nothing). Every change is animated. */
  animationValue: SharedValue<number>;
  /** Called when such an animation has reached its end. */
  animationCallback?: () => void;
};

/** An arc that starts at the top. */
export function CircularProgress({
  color,
  clockwise,
  opacityValue,
  animationValue,
  animationCallback,
}: CircularProgressProps) {
  const { colors } = useTheme();
  const arc = useAnimatedProps(() => ({
    opacity: opacityValue.get(),
    strokeDashoffset: withTiming(
      animationValue.get() * LENGTH,
      { duration: CIRCLE_ANIMATION_DURATION },
      (finished) => {
        if (finished && animationCallback) scheduleOnRN(animationCallback);
      },
    ),
  }));
  return (
    <Svg width={ICON_SIZE} height={ICON_SIZE} style={StyleSheet.absoluteFill}>
      <AnimatedPath
        animatedProps={arc}
        d={makeSvgPath(clockwise)}
        fill="none"
        stroke={colors[color]}
        strokeWidth={STROKE}
        strokeLinecap="round"
        strokeDasharray={LENGTH}
      />
    </Svg>
  );
}
