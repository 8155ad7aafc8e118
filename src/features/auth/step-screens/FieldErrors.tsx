import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, DeprecatedTypography, useAnnouncement, useStyleSheet } from '@libs/uikit-rn';
import type { AnswerError } from '../strategy/types';

/** The errors of the field above. */
export function FieldErrors({ errors, style }: { errors: AnswerError[]; style?: StyleProp<ViewStyle> }) {
  const styles = useStyleSheet(sheet);
  const text = errors.map(({ message }) => message ?? '').join(', ');
  const announcement = useAnnouncement(text);
  if (errors.length === 0) return null;
  return (
    <View testID="auth_field_errors" role="alert" {...announcement} style={[styles.errors, style]}>
      {text.split('\n').map((line) => (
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
