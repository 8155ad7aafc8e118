import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { type ChatContextValue, hasFormattedContent, type WidgetMessage } from '../core';
import { LinkifiedMessageText, type OnLinkPress } from './LinkifiedMessageText';
import type { TextPart } from './links';
import { MessageTextHtml } from './MessageTextHtml';
import { Typography } from './Typography';

type MessageTextProps = {
  message: WidgetMessage;
  /** The text to show unless the message is formatted. */
  parts: readonly TextPart[];
  /** Hides an unformatted text from screen readers. */
  isSilent: boolean;
  style?: StyleProp<TextStyle>;
  onMessageActionOrLinkPress: OnLinkPress;
  onMessageImage: ChatContextValue['onMessageImage'];
};

/** Authors whose embedded pictures can be opened. */
const trusted = new Set(['ADMIN', 'BOT']);

export function MessageText({
  message,
  parts,
  isSilent,
  style,
  onMessageActionOrLinkPress,
  onMessageImage,
}: MessageTextProps) {
  const align = message.$type === 'system' && styles.centered;
  if (!message.isDeleted && hasFormattedContent(message)) {
    const opensImages = trusted.has(message.author.extUserType);
    return (
      <MessageTextHtml
        message={message}
        style={[style, align]}
        onMessageActionOrLinkPress={onMessageActionOrLinkPress}
        onMessageImagePress={
          opensImages ? (url, event) => onMessageImage?.({ url }, message, event) : undefined
        }
      />
    );
  }
  return (
    <Typography aria-hidden={isSilent} color={message.isDeleted ? 'g450' : 'g500'} style={[style, align]}>
      <LinkifiedMessageText parts={parts} onLinkPress={onMessageActionOrLinkPress} />
    </Typography>
  );
}

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
