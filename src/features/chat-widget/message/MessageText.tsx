import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { ChatContextValue } from '../api/contexts';
import type { WidgetMessage } from '../api/records';
import { hasFormattedContent, hasImageContent } from '../messages/sameMessage';
import { useOptions } from '../options/useOptions';
import { LinkifiedMessageText, type OnLinkPress } from './LinkifiedMessageText';
import { MessageTextHtml } from './MessageTextHtml';
import { Typography } from './Typography';

type MessageTextProps = {
  message: WidgetMessage;
  style?: StyleProp<TextStyle>;
  onMessageActionOrLinkPress: OnLinkPress;
  onMessageImage: ChatContextValue['onMessageImage'];
};

/** Authors whose embedded pictures can be opened. */
const trusted = new Set(['ADMIN', 'BOT']);

export function MessageText({
  message,
  style,
  onMessageActionOrLinkPress,
  onMessageImage,
}: MessageTextProps) {
  const { labels } = useOptions();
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
    <Typography color={message.isDeleted ? 'g450' : 'g500'} style={[style, align]}>
      {message.isDeleted ? (
        labels.messageDeletedStamp
      ) : (
        <LinkifiedMessageText
          text={hasImageContent(message) ? message.caption : message.text}
          onLinkPress={onMessageActionOrLinkPress}
        />
      )}
    </Typography>
  );
}

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
