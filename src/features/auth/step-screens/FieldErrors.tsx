import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, DeprecatedTypography, useStyleSheet } from '@libs/uikit-rn';
import type { AnswerError } from '../strategy/types';

/** The errors of the field above. */
export function FieldErrors({ errors, style }: { errors: AnswerError[]; style?: StyleProp<ViewStyle> }) {
  const styles = useStyleSheet(sheet);
  if (errors.length === 0) return null;
  const lines = errors
    .map(({ message }) => message ?? '')
    .join(', ')
    .split('\n');
  return (
    <View testID="auth_field_errors" role="alert" aria-live="polite" style={[styles.errors, style]}>
      {lines.map((line) => (
        <DeprecatedTypography key={line} size="s" color="veltoBrand">
          {line}
        </DeprecatedTypography>
      ))}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  errors: { marginTop: spaces[2], marginHorizontal: spaces[5] },
}));
