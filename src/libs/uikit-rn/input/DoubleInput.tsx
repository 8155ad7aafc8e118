import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { FakeInput } from './FakeInput';
import { FieldHelp } from './FieldParts';
import type { InputProps } from './inputProps';
import { UnitInput, type UnitInputProps } from './UnitInput';

type DoubleInputProps = ViewProps & {
  first: ReactNode;
  second: ReactNode;
  invalid?: boolean;
  /** Shown below both fields, like an error. */
  description?: ReactNode;
};

/**
 * Two fields in one frame, such as an amount and its unit. Create them with `DoubleInput.Input` and
 * `DoubleInput.InputWithoutFeedback`.
 */
export function DoubleInput({ first, second, invalid = false, description, ...props }: DoubleInputProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View {...props}>
      <View style={[styles.frame, invalid && styles.invalid]}>
        <View style={styles.half}>{first}</View>
        <View style={styles.line} />
        <View style={styles.half}>{second}</View>
      </View>
      <FieldHelp invalid={invalid}>{description}</FieldHelp>
    </View>
  );
}

DoubleInput.Input = (props: UnitInputProps) => <UnitInput showErrorIcon={false} {...props} inFrame />;

/** A button that looks like a field, without its own press feedback. */
DoubleInput.InputWithoutFeedback = (
  props: Pick<InputProps, 'value' | 'placeholder' | 'trailing' | 'onPress' | 'testID'>,
) => <FakeInput {...props} inFrame withFeedback={false} />;

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  frame: {
    flexDirection: 'row',
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  invalid: { backgroundColor: colors.error100 },
  half: { flex: 1 },
  line: { width: 1, marginVertical: spaces[4], backgroundColor: colors.g300 },
}));
