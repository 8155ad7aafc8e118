import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon16Check, Icon16DoubleCheck, Spinner, TOKENS } from '@libs/uikit-rn';
import { EDITED_MESSAGE_STAMP, getReadableTime, NBSP } from '../core';
import type { MessageMarks } from './spokenMessage';
import { Typography } from './Typography';

type MessageMetaProps = MessageMarks & { style?: StyleProp<ViewStyle> };

/** When a message was written, and its delivery status. The message itself tells it to screen readers. */
export const MessageMeta = ({ timestamp, state, isUpdated, isRead, withStatus, style }: MessageMetaProps) => (
  <View aria-hidden style={[styles.line, style]}>
    <Typography size="s" color="g400">
      {isUpdated && EDITED_MESSAGE_STAMP + NBSP}
      {getReadableTime(timestamp)}
    </Typography>
    <DeliveryMark state={state} isRead={isRead} withStatus={withStatus} />
  </View>
);

const mark = { width: 16, height: 16, color: TOKENS.colors.g450 };

function DeliveryMark({
  state,
  isRead,
  withStatus,
}: Pick<MessageMetaProps, 'state' | 'isRead' | 'withStatus'>) {
  if (state === 'error') return null; // an icon next to the bubble shows it
  if (state) return <Spinner {...mark} strokeWidth={2} style={styles.mark} />;
  return withStatus && <MessageMetaIcon {...mark} isRead={isRead} style={styles.mark} />;
}

type MessageMetaIconProps = Parameters<typeof Icon16Check>[0] & { isRead: boolean };

export const MessageMetaIcon = ({ isRead, ...icon }: MessageMetaIconProps) =>
  isRead ? <Icon16DoubleCheck {...icon} /> : <Icon16Check {...icon} />;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  mark: { marginLeft: 2 },
});
