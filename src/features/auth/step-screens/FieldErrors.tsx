import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeprecatedTypography } from '@libs/uikit-rn';
import type { AnswerError } from '../strategy/types';

/** What is wrong with the field above. */
export function FieldErrors({ errors, style }: { errors: AnswerError[]; style?: StyleProp<ViewStyle> }) {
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

const styles = StyleSheet.create({ errors: { marginTop: 8, marginHorizontal: 20 } });
