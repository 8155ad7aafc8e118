import Animated, { css } from 'react-native-reanimated';
import { TOKENS } from '../tokens';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

const { colors } = TOKENS;

type SwitcherProps = ChoiceRowProps & {
  /** Gets the new value. */
  onChange?: (checked: boolean) => void;
  /** A colour, not the name of one. */
  color?: string;
};

/** Turns something on and off. */
export const Switcher = ({ onChange, color = colors.g500, ...row }: SwitcherProps) => (
  <ChoiceRow
    role="switch"
    {...row}
    control={
      <Animated.View style={[styles.track, row.checked && { backgroundColor: color, borderColor: color }]}>
        <Animated.View style={[styles.knob, row.checked && styles.knobOn]} />
      </Animated.View>
    }
    onPress={() => onChange?.(!row.checked)}
  />
);

const styles = css.create({
  track: {
    width: 52,
    height: 32,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: colors.g400,
    backgroundColor: 'transparent',
    transitionProperty: ['backgroundColor', 'borderColor'],
    transitionDuration: 150,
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
    transitionProperty: ['backgroundColor', 'transform'],
    transitionDuration: 150,
  },
  knobOn: { backgroundColor: colors.g100, transform: [{ translateX: 20 }, { scale: 1 }] },
});
