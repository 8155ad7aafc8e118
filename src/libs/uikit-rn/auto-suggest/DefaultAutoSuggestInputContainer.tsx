import { memo } from 'react';
import { View, type ViewProps } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';

export const DefaultAutoSuggestInputContainer = memo(function InputContainer({ style, ...props }: ViewProps) {
  const styles = useStyleSheet(sheet);
  return <View {...props} style={[styles.container, style]} />;
});

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  container: { paddingTop: spaces[2], paddingHorizontal: spaces[6], paddingBottom: spaces[4] },
}));
