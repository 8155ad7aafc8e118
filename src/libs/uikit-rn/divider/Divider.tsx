import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Typography } from '../text/Typography';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import type { ColorToken, FontToken } from '../tokens';

type DividerProps = ViewProps & {
  /** A label within the line. */
  children?: ReactNode;
  textPosition?: 'left' | 'middle';
  color?: ColorToken;
  font?: FontToken;
};

/** A horizontal line, with or without a label. */
export function Divider({
  children,
  textPosition = 'left',
  color = 'g200',
  font = 'BodyM',
  style,
  ...props
}: DividerProps) {
  const styles = useStyleSheet(sheet);
  const backgroundColor = useTheme().colors[color];
  if (children == null)
    return <View {...props} testID="divider" style={[styles.line, { backgroundColor }, style]} />;

  const line = <View testID="divider" style={[styles.line, styles.rest, { backgroundColor }]} />;
  const isBetween = textPosition === 'middle';
  return (
    <View {...props} style={[styles.row, style]}>
      {isBetween && line}
      <Typography font={font} color="g400" style={[styles.label, isBetween && styles.labelBetween]}>
        {children}
      </Typography>
      {line}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  line: { height: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
  label: { marginRight: spaces[2] },
  labelBetween: { marginLeft: spaces[2] },
}));
