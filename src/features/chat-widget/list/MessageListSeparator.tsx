import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type ColorToken, TOKENS } from '@libs/uikit-rn';
import { Typography } from '../message/Typography';

type MessageListSeparatorProps = ViewProps & {
  children: ReactNode;
  color?: ColorToken;
  lineColor?: ColorToken;
};

/** A word between messages, with a line on each side. */
export function MessageListSeparator({
  children,
  color = 'g400',
  lineColor = 'g200',
  style,
  ...props
}: MessageListSeparatorProps) {
  const line = <View style={[styles.line, { backgroundColor: TOKENS.colors[lineColor] }]} />;
  return (
    <View {...props} style={[styles.row, style]}>
      {line}
      <Typography size="s" color={color} style={styles.label}>
        {children}
      </Typography>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1 },
  label: { marginHorizontal: TOKENS.spaces[2] },
});
