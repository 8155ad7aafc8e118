import {
  getMessageImageKey,
  type FormattedMessage,
  type ImageMessage,
  type WidgetMessage,
} from '../api/records';

export const hasImageContent = (message: WidgetMessage): message is ImageMessage =>
  message.__typename === 'ImageMessage' && message.images.length > 0;

export const hasFormattedContent = (message: WidgetMessage): message is FormattedMessage =>
  message.__typename === 'FormatMessage' || message.__typename === 'FormatSplitMessage';

/**
 * Whether one can be the server's copy of the other. Equal texts by the same author count as the same, so the
 * caller must match each message only once.
 */
export function isSameMessage(first: WidgetMessage, second: WidgetMessage): boolean {
  if (first.$key === second.$key || first._id === second._id) return true;
  if (first.author._id !== second.author._id) return false;
  if (hasImageContent(first) && hasImageContent(second))
    return first.caption === second.caption && first.images.length === second.images.length;
  if (hasFormattedContent(first) && hasFormattedContent(second))
    return first.formattedText === second.formattedText;
  return first.text === second.text;
}

/** The same message with the key of the copy it replaces on screen. */
export function updateMessageKeys<Message extends WidgetMessage>(message: Message, $key: string): Message {
  if (message.__typename !== 'ImageMessage') return { ...message, $key };
  const images = message.images.map((image) => ({ ...image, $key: getMessageImageKey($key, image._id) }));
  return { ...message, $key, images };
}
