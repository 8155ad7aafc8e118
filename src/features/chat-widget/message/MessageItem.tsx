import { StyleSheet, View } from 'react-native';
import { TOKENS } from '@libs/uikit-rn';
import { CHAT_EVENTS, ErrorBoundary, eventReporter } from '../core';
import { useOptions } from '../options/useOptions';
import { AuthorAvatar, avatarDiameter } from './AuthorAvatar';
import { Message, type MessageProps } from './Message';
import { Typography } from './Typography';

export type MessageItemProps = Pick<MessageProps, 'message' | 'onFailedPress'> & {
  /** Whether it is the first or last of several consecutive messages from one author on one day. */
  isFirstInGroup: boolean;
  isLastInGroup: boolean;
};

/** A message with its author. If a message can't be drawn, the others aren't affected. */
export const MessageItem = (props: MessageItemProps) => (
  <ErrorBoundary
    fallback={
      <Typography size="s" color="g400">
        Не удалось показать сообщение
      </Typography>
    }
    onError={(error, info) =>
      eventReporter.report({
        type: CHAT_EVENTS.RENDER_ERROR,
        level: 'FATAL',
        details: { error, info, component: 'MessageItem' },
      })
    }
  >
    <AuthoredMessage {...props} />
  </ErrorBoundary>
);

function AuthoredMessage({ message, isFirstInGroup, isLastInGroup, onFailedPress }: MessageItemProps) {
  const { layout, swap } = useOptions();
  const { $type = 'inbound', author } = message;
  const position = layout.avatarPosition[$type];
  const hasAvatar =
    position === 'every' ||
    (position === 'top' && isFirstInGroup) ||
    (position === 'bottom' && isLastInGroup);
  const authorName = $type === 'inbound' && isFirstInGroup && swap.message.authorName?.(author);
  const bubble = (
    <Message
      message={message}
      withTime={layout.displayTimePredicate(message)}
      withStatus={layout.displayReadStatusPredicate(message)}
      isBesideAvatar={position !== 'none'}
      onFailedPress={onFailedPress}
    />
  );
  if (position === 'none' && !authorName) return bubble;
  return (
    <View
      style={[styles.row, $type === 'outbound' && styles.reversed, position === 'bottom' && styles.atFoot]}
    >
      {position !== 'none' && (
        <View style={styles.avatar}>{hasAvatar && <AuthorAvatar author={author} />}</View>
      )}
      <View style={styles.bubble}>
        {authorName}
        {bubble}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: TOKENS.spaces[2] },
  reversed: { flexDirection: 'row-reverse' },
  atFoot: { alignItems: 'flex-end' },
  avatar: { width: avatarDiameter },
  bubble: { flex: 1 },
});
