import { useState } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { Icon24Error, TOKENS } from '@libs/uikit-rn';
import {
  CHAT_EVENTS,
  eventReporter,
  hasFormattedContent,
  hasImageContent,
  useChatContext,
  type WidgetMessage,
} from '../core';
import { openMessageLink } from '../handlers/messageLinks';
import { useTouch } from '../menu/touchedMessage';
import { useOptions } from '../options/useOptions';
import type { OnLinkPress } from './LinkifiedMessageText';
import { findLinks } from './links';
import { MediaAlbum } from './MediaAlbum';
import { MessageMeta } from './MessageMeta';
import { MessageText } from './MessageText';
import { marksOf, spokenMarks, spokenMessage } from './spokenMessage';
import { textOf } from './textOf';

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
  const { messageDeletedStamp } = useOptions().labels;
  const pressLink = useLinkPress(message);
  const touch = useTouch();
  const [isLifted, setLifted] = useState(false);
  const { $type = 'inbound', $state, isDeleted } = message;
  const images = !isDeleted && hasImageContent(message) ? message.images : undefined;
  const text = isDeleted ? messageDeletedStamp : textOf(message);
  const parts = findLinks(text);
  const marks = marksOf(message, withStatus);
  // Screen readers hear such a text on its own, so that they can open its links.
  const mayHaveLinks = (!isDeleted && hasFormattedContent(message)) || parts.some(({ url }) => url);
  const label = spokenMessage(message, mayHaveLinks ? '' : text, withTime ? spokenMarks(marks) : '');
  const spoken = useSpoken(message, label);
  const isOneElement = !mayHaveLinks && !images;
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
        parts={parts}
        isSilent={!mayHaveLinks}
        style={styles.text}
        onMessageActionOrLinkPress={pressLink}
        onMessageImage={onMessageImage}
      />
      {withTime && <MessageMeta {...marks} style={styles.time} />}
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
        {...(isOneElement && spoken)}
        onTouchStart={tellTouch}
        onPointerDown={tellTouch} // for a mouse in a browser
        style={isLifted ? [style, styles.lifted] : style}
      >
        {/* An iPhone reaches nothing inside an element, so photos and links are next to it. */}
        {!isOneElement && label !== '' && <View {...spoken} style={StyleSheet.absoluteFill} />}
        {content}
      </View>
      {$state === 'error' && (
        <Icon24Error
          color={TOKENS.colors.error300}
          aria-label="Отправить снова или отменить"
          onPress={() => onFailedPress(message)}
          style={styles.failed}
        />
      )}
    </View>
  );
}

/** For screen readers, which offer the actions of the message's menu without opening it. */
function useSpoken(message: WidgetMessage, label: string) {
  const { onMessageContextMenuAction } = useChatContext();
  const { contextMenu } = useOptions();
  return {
    accessible: true,
    'aria-label': label,
    'aria-roledescription': 'сообщение', // browsers would call it a picture
    accessibilityActions: contextMenu.actions(message).map(({ id, text }) => ({ name: id, label: text })),
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onMessageContextMenuAction(nativeEvent.actionName, message),
  };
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
  // Not a right margin: phones add it up in another order, and some sums then seem too wide for one line.
  time: { marginLeft: 'auto', paddingRight: 12 },
  failed: { marginLeft: spaces[2], marginBottom: spaces[1] },
});
