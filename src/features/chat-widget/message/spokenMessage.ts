// Describes messages to screen readers.
import { EDITED_MESSAGE_STAMP, getReadableTime, hasImageContent, type WidgetMessage } from '../core';
import { textOf } from './textOf';

/** What is shown next to a message's text. */
export type MessageMarks = {
  timestamp: WidgetMessage['dateCreated'];
  state: WidgetMessage['$state'];
  isUpdated: boolean;
  isRead: boolean;
  /** Shows whether the message has arrived and been read. */
  withStatus: boolean;
};

export const marksOf = (message: WidgetMessage, withStatus: boolean): MessageMarks => ({
  timestamp: message.dateCreated,
  state: message.$state,
  isUpdated: !message.isDeleted && Boolean(message.dateEdited) && message.dateEdited !== message.dateCreated,
  isRead: Boolean(message.$whoRead?.length),
  withStatus,
});

function spokenState({ state, isRead, withStatus }: MessageMarks): string {
  if (state) return state === 'error' ? 'не отправлено' : 'отправляется';
  if (!withStatus) return '';
  return isRead ? 'прочитано' : 'не прочитано';
}

/** "изменено, 9:05, прочитано" */
export const spokenMarks = (marks: MessageMarks): string =>
  [marks.isUpdated && EDITED_MESSAGE_STAMP, getReadableTime(marks.timestamp), spokenState(marks)]
    .filter(Boolean)
    .join(', ');

const asSentence = (text: string) => (/[.!?…]$/.test(text) ? text : `${text}.`);

/** "Вы: 2 фото. Капает без остановки. 9:05, прочитано." */
export function spokenMessage(message: WidgetMessage, text = textOf(message), marks = ''): string {
  const author = message.$type === 'outbound' ? 'Вы' : message.author.userMsngrEnrich?.name;
  const photos = !message.isDeleted && hasImageContent(message) ? `${message.images.length} фото` : '';
  const [start, ...rest] = [photos, text].filter(Boolean);
  const said = [author, start].filter(Boolean).join(': ');
  return [said, ...rest, marks].filter(Boolean).map(asSentence).join(' ');
}
