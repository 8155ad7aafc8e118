import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, DeprecatedTypography, useStyleSheet } from '@libs/uikit-rn';

/** Shows that the other person in a chat is typing. */
export function TypingIndicator({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={[styles.row, containerStyle]}>
      <DeprecatedTypography size="s" color="g400">
        Печатает...
      </DeprecatedTypography>
    </View>
  );
}

const sheet = createStyleSheet(() => ({ row: { flexDirection: 'row' } }));
