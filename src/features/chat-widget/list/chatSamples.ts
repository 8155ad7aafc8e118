// Sample data for examples, tests and the benchmark.
import type { ChatUser, MessageImage, WidgetMessage } from '../core';

export const customer: ChatUser = { _id: 'u1', extUserId: '42', extUserType: 'CLIENT' };
export const specialist: ChatUser = { _id: 'u2', extUserId: '7', extUserType: 'PROFILE' };
export const bot: ChatUser = { _id: 'u3', extUserId: 'bot', extUserType: 'BOT' };

const typeOf = new Map<ChatUser, WidgetMessage['$type']>([
  [customer, 'outbound'],
  [specialist, 'inbound'],
  [bot, 'system'],
]);

type Given = Partial<
  Pick<
    WidgetMessage,
    '$state' | '_id' | 'actions' | 'author' | 'buttons' | 'dateCreated' | 'isDeleted' | 'isUnread' | 'text'
  >
> & { html?: string; images?: MessageImage[]; isRead?: boolean };

/** A message as the chat shows it. */
export function aMessage({ html, images, isRead = true, ...given }: Given): WidgetMessage {
  const { _id = '1', author = specialist, text = '' } = given;
  const fields = {
    $key: _id,
    $type: typeOf.get(author),
    $whoRead: isRead ? [specialist] : [],
    _id,
    author,
    text,
    rawText: text,
    dateCreated: '2027-03-05T15:41:00',
    dateEdited: null,
    replyToId: null,
    isCensored: false,
    isHiddenDeleted: false,
    isDeleted: false,
    isUnread: false,
    isUseless: false,
    deletable: false,
    editable: false,
    tag: null,
    intercomTemplateAnsweredWith: null,
    intercomOrderId: null,
    whoRead: [],
    actions: [],
    buttons: [],
    ...given,
  };
  if (html) return { ...fields, __typename: 'FormatMessage', formattedText: html };
  if (images) return { ...fields, __typename: 'ImageMessage', caption: text, images };
  return { ...fields, __typename: 'TextMessage' };
}

export const anImage = (url: string, width: number, height: number): MessageImage => ({
  $key: url,
  _id: url,
  host: '',
  original: url,
  url,
  probeUrl: url,
  previewUrl: url,
  width,
  height,
});

const words =
  'Добрый день! Приеду завтра после обеда и посмотрю, что с краном. Нужен новый картридж, привезу с собой.'.split(
    ' ',
  );

/** This many messages between two people who take turns, a few per hour. */
export const aLongChat = (length: number): WidgetMessage[] =>
  Array.from({ length }, (_, index) =>
    aMessage({
      _id: String(1000 + index),
      author: index % 7 < 4 ? specialist : customer,
      text: `${index + 1}. ${words.slice(0, 1 + ((index * 7) % words.length)).join(' ')}`,
      dateCreated: new Date(Date.UTC(2027, 0, 1, 9) + index * 20 * 60_000).toISOString(),
    }),
  );
