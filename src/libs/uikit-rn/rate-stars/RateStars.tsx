import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Icon48AdditionalRateStarBottom, Icon48AdditionalRateStarTop, Icon48RateStar } from '../icons';
import { Vibro } from '../touch/Vibro';
import {
  getEmptyIconColor,
  getFilledIconColor,
  isFilled,
  RATE_MARKS_ARRAY,
  type RateMark,
  type RateStarsTheme,
} from './marks';
import { RateStarsTapGestureHandler } from './RateStarsTapGestureHandler';
import { spokenRow, spokenStar } from './spokenMark';
import { extraStars, fifthStarPose, gapAfterStar } from './starGeometry';

const leaning = { duration: 200, easing: Easing.inOut(Easing.ease) };
const popping = { duration: 150, easing: Easing.bezier(0.65, 0, 0.35, 1) };

type AnimatedNumber = Pick<SharedValue<number>, 'get'>;

type RateStarsProps = {
  value?: RateMark | '';
  /** The size of a star. */
  height: AnimatedNumber;
  /** The background behind the stars. */
  theme?: RateStarsTheme;
  style?: StyleProp<ViewStyle>;
  /** Without this, the rating can't be changed. */
  onChange?: (mark: RateMark) => void;
};

/** A rating as animated stars. In long lists, use `RateStarsWithoutAnimation`. */
export function RateStars({ value, height, theme, style, onChange }: RateStarsProps) {
  const isFivePlus = value === '5+';
  const lean = useSharedValue(isFivePlus ? 1 : 0);
  useEffect(() => lean.set(withTiming(isFivePlus ? 1 : 0, leaning)), [isFivePlus, lean]);

  const pressed = useSharedValue(0);
  const choose = (mark: RateMark) => {
    onChange?.(mark);
    Vibro.play('single');
    // The caller has set the new rating by the next frame, so the correct stars are animated.
    requestAnimationFrame(() => pressed.set(withSequence(withTiming(1, popping), withTiming(0, popping))));
  };

  return (
    <View {...spokenRow(value, Boolean(onChange))} style={[styles.row, style]}>
      {RATE_MARKS_ARRAY.map((mark) => {
        const isLit = isFilled(mark, value);
        return (
          <RateStarsTapGestureHandler
            key={mark}
            disabled={!onChange}
            onPress={() => choose(mark)}
            {...(onChange && spokenStar(mark, value))}
          >
            <Star
              isLast={mark === '5'}
              color={isLit ? getFilledIconColor(value) : getEmptyIconColor(theme)}
              pop={isLit ? pressed : undefined}
              {...{ height, lean }}
            />
            {isFivePlus && mark === '5' && <ExtraStars height={height} />}
          </RateStarsTapGestureHandler>
        );
      })}
    </View>
  );
}

type StarProps = {
  height: AnimatedNumber;
  lean: AnimatedNumber;
  pop?: AnimatedNumber;
  isLast: boolean;
  color?: string;
};

function Star({ height, lean, pop, isLast, color }: StarProps) {
  const style = useAnimatedStyle(() => {
    const size = height.get();
    return {
      width: size,
      height: size,
      marginRight: isLast ? 0 : gapAfterStar(size),
      transform: [...fifthStarPose(size, isLast ? lean.get() : 0), { scale: 1 + 0.2 * (pop?.get() ?? 0) }],
    };
  });
  return (
    <Animated.View style={style}>
      <Icon48RateStar width="100%" height="100%" color={color} />
    </Animated.View>
  );
}

function ExtraStars({ height }: { height: AnimatedNumber }) {
  const column = useAnimatedStyle(() => {
    const size = height.get();
    const { offset } = extraStars(size);
    return { right: -gapAfterStar(size), marginTop: offset, marginLeft: -1.5 * offset };
  });
  const upper = useAnimatedStyle(() => {
    const size = extraStars(height.get()).upper;
    return { width: size, height: size };
  });
  const lower = useAnimatedStyle(() => {
    const { lower: size, shift } = extraStars(height.get());
    return { width: size, height: size, marginTop: shift, marginLeft: -shift };
  });
  return (
    <Animated.View entering={FadeIn} style={[styles.extra, column]}>
      <Animated.View style={upper}>
        <Icon48AdditionalRateStarTop width="100%" height="100%" />
      </Animated.View>
      <Animated.View style={lower}>
        <Icon48AdditionalRateStarBottom width="100%" height="100%" />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  extra: { position: 'absolute' },
});
