import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { TOKENS } from '../tokens';

/** Fields of the same width beside each other. */
export const InputRow = ({ style, children, ...props }: ViewProps) => (
  <View {...props} style={[styles.row, style]}>
    {Children.map(children, (field) => field && <View style={styles.field}>{field}</View>)}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: TOKENS.spaces[2] },
  field: { flex: 1 },
});
