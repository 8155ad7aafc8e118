import Animated, { css } from 'react-native-reanimated';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

type SwitcherProps = ChoiceRowProps & {
  /** Called with the new value. */
  onChange?: (checked: boolean) => void;
  /** A colour value, not the name of a token. */
  color?: string;
};

/** A switch for turning something on and off. */
export function Switcher({ onChange, color, ...row }: SwitcherProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const on = color ?? colors.g500;
  return (
    <ChoiceRow
      role="switch"
      {...row}
      control={
        <Animated.View
          style={[styles.track, moving.track, row.checked && { backgroundColor: on, borderColor: on }]}
        >
          <Animated.View style={[styles.knob, moving.knob, row.checked && styles.knobOn]} />
        </Animated.View>
      }
      onPress={() => onChange?.(!row.checked)}
    />
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  track: {
    width: 52,
    height: 32,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: colors.g400,
    backgroundColor: 'transparent',
  },
  knob: {
    position: 'absolute',
    top: 1,
    left: 1,
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: colors.g400,
    transform: [{ translateX: 0 }, { scale: 0.65 }],
  },
  knobOn: { backgroundColor: colors.g100, transform: [{ translateX: 20 }, { scale: 1 }] },
}));
const moving = css.create({
  track: { transitionProperty: ['backgroundColor', 'borderColor'], transitionDuration: 150 },
  knob: { transitionProperty: ['backgroundColor', 'transform'], transitionDuration: 150 },
});
