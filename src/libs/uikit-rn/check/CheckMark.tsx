import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Icon16Check } from '../icons';
import { useTheme } from '../theme';

const size = 24;
const corners = { square: 8, circle: size / 2 };

type CheckMarkProps = {
  checked?: boolean;
  /** Round if only one option can be chosen, square if there can be several. */
  shape: keyof typeof corners;
  invalid?: boolean;
  /** A colour value, not the name of a token. */
  color?: string;
};

/** Only the mark. The surrounding row or field provides the label and handles presses. */
export function CheckMark({ checked = false, shape, invalid = false, color }: CheckMarkProps) {
  const { colors } = useTheme();
  const borderRadius = corners[shape];
  const fill = { borderRadius, backgroundColor: color ?? colors.g500 };
  return (
    <View style={[styles.ring, { borderRadius, borderColor: invalid ? colors.error500 : colors.g400 }]}>
      <Animated.View style={[moving.fill, fill, checked ? moving.set : moving.unset]}>
        <Icon16Check color={colors.g100} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ ring: { width: size, height: size, borderWidth: 2 } });
const moving = css.create({
  fill: {
    position: 'absolute',
    inset: -2,
    alignItems: 'center',
    justifyContent: 'center',
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: 150,
  },
  set: { opacity: 1, transform: [{ scale: 1 }] },
  unset: { opacity: 0, transform: [{ scale: 0.6 }] },
});
