import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  getEmptyIconColor,
  getFilledIconColor,
  isFilled,
  RATE_MARKS_ARRAY,
  type RateMark,
  type RateStarsTheme,
} from './marks';
import { spokenRow } from './spokenMark';
import { extraStars, gapAfterStar } from './starGeometry';
import { IconAdditionalRateStarBottom, IconAdditionalRateStarTop, IconRateStar } from './starPictures';
import { StarTaps } from './StarTaps';

type RateStarsWithoutAnimationProps = {
  value?: RateMark | '';
  height?: number;
  theme?: RateStarsTheme;
  style?: StyleProp<ViewStyle>;
  onChange?: (mark: RateMark) => void;
};

/** A rating as static stars, for lists and cards. */
export function RateStarsWithoutAnimation({
  value,
  height,
  theme,
  style,
  onChange,
}: RateStarsWithoutAnimationProps) {
  const size = height ?? 16;
  const { offset, upper, lower, shift } = extraStars(size);
  const lift = height ? -height / 30 : 0;
  const leant = { transform: [{ rotate: '-12deg' }, { translateY: lift }, { translateX: -offset }] };
  const isFivePlus = value === '5+';

  const stars = RATE_MARKS_ARRAY.map((mark) => (
    <IconRateStar
      key={mark}
      width={size}
      height={size}
      color={isFilled(mark, value) ? getFilledIconColor(value) : getEmptyIconColor(theme)}
      style={isFivePlus && mark === '5' ? leant : undefined}
    />
  ));
  return (
    <View {...(!onChange && spokenRow(value))} style={[styles.row, { gap: gapAfterStar(size) }, style]}>
      {isFivePlus ? stars.slice(0, -1) : stars}
      {isFivePlus && (
        <View style={styles.row}>
          {stars.at(-1)}
          <View style={{ marginTop: offset, marginLeft: -2 * offset }}>
            <IconAdditionalRateStarTop width={upper} height={upper} />
            <IconAdditionalRateStarBottom
              width={lower}
              height={lower}
              style={{ marginTop: shift, marginLeft: -shift }}
            />
          </View>
        </View>
      )}
      {onChange && <StarTaps value={value} onChange={onChange} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
