import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon24Error, TOKENS } from '@libs/uikit-rn';
import { useChatContext } from '../api/contexts';
import type { WidgetMessage } from '../api/records';
import { CHAT_EVENTS } from '../events/chatEvents';
import { eventReporter } from '../events/eventReporter';
import { openMessageLink } from '../handlers/messageLinks';
import { useTouch } from '../menu/touchedMessage';
import { hasImageContent } from '../messages/sameMessage';
import type { OnLinkPress } from './LinkifiedMessageText';
import { MediaAlbum } from './MediaAlbum';
import { MessageMeta } from './MessageMeta';
import { MessageText } from './MessageText';

export type MessageProps = {
  message: WidgetMessage;
  withTime: boolean;
  /** Shows whether the message has arrived and been read. */
  withStatus: boolean;
  /** The author's picture takes up part of the row. */
  isBesideAvatar?: boolean;
  /** Called when the failure icon of an unsent message is pressed. */
  onFailedPress: (message: WidgetMessage) => void;
};

/** The bubble, on its author's side. */
export function Message({ message, withTime, withStatus, isBesideAvatar, onFailedPress }: MessageProps) {
  const { onMessageImage } = useChatContext();
  const pressLink = useLinkPress(message);
  const touch = useTouch();
  const [isLifted, setLifted] = useState(false);
  const { $type = 'inbound', $state, dateCreated, dateEdited, isDeleted } = message;
  const images = !isDeleted && hasImageContent(message) ? message.images : undefined;
  const style = [
    styles.bubble,
    styles[$type],
    isBesideAvatar && styles.besideAvatar,
    images && (images.length > 1 ? styles.album : styles.photo),
  ];
  const content = (
    <>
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
    </>
  );
  const tellTouch = ({ currentTarget }: { currentTarget: unknown }) =>
    touch({
      message,
      view: currentTarget as View,
      setLifted,
      copy: <View style={[style, styles.copy]}>{content}</View>,
    });
  return (
    <View style={[styles.row, { justifyContent: getMessageAlignment($type) }]}>
      <View
        onTouchStart={tellTouch}
        onPointerDown={tellTouch} // for a mouse in a browser
        style={isLifted ? [style, styles.lifted] : style}
      >
        {content}
      </View>
      {$state === 'error' && (
        <Icon24Error
          color={TOKENS.colors.error300}
          aria-label="Сообщение не отправлено"
          onPress={() => onFailedPress(message)}
          style={styles.failed}
        />
      )}
    </View>
  );
}

export function getMessageAlignment($type: WidgetMessage['$type']) {
  if ($type === 'outbound') return 'flex-end';
  return $type === 'inbound' ? 'flex-start' : 'center';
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

const { colors, radius, spaces } = TOKENS;
const corner = radius.l;
const foot = radius.xxs;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  // The time is next to a short text, and below a long one.
  bubble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    flexShrink: 1,
    maxWidth: '80%',
    paddingBottom: 8,
    borderRadius: corner,
    borderCurve: 'continuous',
  },
  besideAvatar: { maxWidth: '91%' }, // as wide as without a picture
  outbound: { backgroundColor: colors.g280, borderBottomRightRadius: foot },
  inbound: { backgroundColor: colors.g200, borderBottomLeftRadius: foot },
  system: { backgroundColor: colors.g100, borderWidth: 1, borderColor: colors.g200 },
  lifted: { opacity: 0 },
  copy: { maxWidth: '100%' }, // its frame already has the message's width
  album: { width: 300, maxWidth: 300 },
  photo: { width: 200 },
  // Browsers only break a very long word, such as a link, if the text can't be wider than the bubble.
  text: { maxWidth: '100%', paddingTop: 8, paddingHorizontal: 12 },
  time: { marginLeft: 'auto', marginRight: 12 },
  failed: { marginLeft: spaces[2], marginBottom: spaces[1] },
});
