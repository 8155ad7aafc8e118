import { StyleSheet, View } from 'react-native';
import { TOKENS } from '@libs/uikit-rn';
import { useChatContext } from '../api/contexts';
import type { WidgetMessage } from '../api/records';
import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';
import { openMessageLink } from '../handlers/messageLinks';
import { hasImageContent } from '../messages/sameMessage';
import type { OnLinkPress } from './LinkifiedMessageText';
import { MediaAlbum } from './MediaAlbum';
import { MessageMeta } from './MessageMeta';
import { MessageText } from './MessageText';

export type MessageBubbleProps = {
  message: WidgetMessage;
  withTime: boolean;
  /** Shows whether the message has arrived and was read. */
  withStatus: boolean;
  /** Keeps its place. */
  isHidden?: boolean;
  onTouch?: (event: { currentTarget: unknown }) => void;
};

/** What a message says. */
export function MessageBubble({ message, withTime, withStatus, isHidden, onTouch }: MessageBubbleProps) {
  const { onMessageImage } = useChatContext();
  const pressLink = useLinkPress(message);
  const { $type = 'inbound', $state, dateCreated, dateEdited, isDeleted } = message;
  const images = !isDeleted && hasImageContent(message) ? message.images : undefined;
  return (
    <View
      onTouchStart={onTouch}
      onPointerDown={onTouch} // the mouse of a browser
      style={[
        styles.bubble,
        styles[$type],
        images && (images.length > 1 ? styles.album : styles.photo),
        isHidden && styles.hidden,
      ]}
    >
      {images && (
        <MediaAlbum
          images={images}
          onImagePress={onMessageImage && ((image, event) => onMessageImage(image, message, event))}
        />
      )}
      <MessageText
        message={message}
        style={styles.text}
        onMessageActionOrLinkPress={pressLink}
        onMessageImage={onMessageImage}
      />
      {withTime && (
        <MessageMeta
          state={$state}
          timestamp={dateCreated}
          isUpdated={!isDeleted && Boolean(dateEdited) && dateEdited !== dateCreated}
          isRead={Boolean(message.$whoRead?.length)}
          withStatus={withStatus}
          style={styles.time}
        />
      )}
    </View>
  );
}

/** Runs the action that the link names, or opens its address. */
function useLinkPress({ _id: messageId, actions }: WidgetMessage): OnLinkPress {
  const { onMessageAction } = useChatContext();
  return (actionId, href, event) => {
    const action = actions.find(({ _id }) => _id === actionId);
    if (action) return onMessageAction(action, messageId, event);
    if (actionId)
      eventReporter.report({
        type: CHAT_EVENTS.MESSAGE_ACTION_UNMATCHED,
        level: 'WARN',
        details: { actionId, messageId, actions },
      });
    if (!href) return;
    openMessageLink(href).catch((error: unknown) =>
      eventReporter.report({
        type: CHAT_EVENTS.MESSAGE_LINK_HANDLER_ERROR,
        level: 'ERROR',
        details: { href, messageId, error },
      }),
    );
  };
}

const { colors, radius } = TOKENS;
const corner = radius.l;
const foot = radius.xxs;
const styles = StyleSheet.create({
  // The time stands beside a short text, and below a long one.
  bubble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    flexShrink: 1,
    maxWidth: 280,
    paddingBottom: 8,
    borderRadius: corner,
    borderCurve: 'continuous',
  },
  outbound: { backgroundColor: colors.g280, borderBottomRightRadius: foot },
  inbound: { backgroundColor: colors.g200, borderBottomLeftRadius: foot },
  system: { backgroundColor: colors.g100, borderWidth: 1, borderColor: colors.g200 },
  album: { width: 300, maxWidth: 300 },
  photo: { width: 200 },
  text: { paddingTop: 8, paddingHorizontal: 12 },
  time: { marginLeft: 'auto', marginRight: 12 },
  hidden: { opacity: 0 },
});
