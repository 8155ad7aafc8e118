import { Children } from 'react';
import { View, type ViewProps } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';

/** Fields of equal width in a row. */
export function InputRow({ style, children, ...props }: ViewProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View {...props} style={[styles.row, style]}>
      {Children.map(children, (field) => field && <View style={styles.field}>{field}</View>)}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', gap: spaces[2] },
  field: { flex: 1 },
}));
