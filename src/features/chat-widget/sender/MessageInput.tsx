import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Input, type InputProps, TOKENS } from '@libs/uikit-rn';

type MessageInputProps = InputProps & {
  /** Place these inside the field instead of next to it. */
  insetLeading: boolean;
  insetTrailing: boolean;
};

/** A field that grows with its text, with optional content at both ends. */
export const MessageInput = ({
  insetLeading,
  insetTrailing,
  leading,
  trailing,
  ...props
}: MessageInputProps) => (
  <View style={styles.row}>
    {!insetLeading && <Beside style={styles.leading}>{leading}</Beside>}
    <Input
      {...props}
      size="small"
      multiline
      leading={insetLeading && leading}
      trailing={insetTrailing && trailing}
      style={styles.field}
    />
    {!insetTrailing && <Beside style={styles.trailing}>{trailing}</Beside>}
  </View>
);

/** Aligned with the last line of text. */
const Beside = ({ children, style }: { children: ReactNode; style: object }) =>
  children ? <View style={[styles.beside, style]}>{children}</View> : null;

const { spaces } = TOKENS;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingTop: spaces[2], paddingHorizontal: spaces[3] },
  field: { flex: 1 },
  beside: { minHeight: 48, alignSelf: 'flex-end', justifyContent: 'center' },
  leading: { marginLeft: spaces[2], marginRight: spaces[4] },
  trailing: { marginLeft: spaces[2] },
});
