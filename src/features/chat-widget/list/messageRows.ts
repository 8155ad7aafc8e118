import { replaceEqualDeep } from '@tanstack/react-query';
import { onceForEach } from '@core/onceForEach';
import { TOKENS } from '@libs/uikit-rn';
import { getDateString, type WidgetMessage } from '../core';

/** A row in a chat. `space` is the gap below it, in points. */
export type MessageRow = { key: string; space: number } & (
  | {
      kind: 'message';
      message: WidgetMessage;
      /** Whether it is the first or last of several consecutive messages from one author on one day. */
      isFirstInGroup: boolean;
      isLastInGroup: boolean;
    }
  /** The day's name depends on `today`. */
  | { kind: 'day'; date: string; today: number }
  | { kind: 'unread' }
);

const { spaces } = TOKENS;

/** The space each row needs around it. Between two rows, both are added up. */
const separatorRoom = {
  day: { above: spaces[6], below: spaces[6] - spaces[2] },
  unread: { above: spaces[4], below: spaces[4] - spaces[2] },
};
function roomAround(row: MessageRow): { above: number; below: number } {
  if (row.kind !== 'message') return separatorRoom[row.kind];
  if (row.message.$type === 'system')
    return { above: spaces[6], below: row.isLastInGroup ? spaces[6] - spaces[2] : 0 };
  return { above: row.isFirstInGroup ? spaces[2] : spaces[1], below: 0 };
}

/** Determining the day from a date takes longer than everything else here. */
const dayOf = onceForEach(({ dateCreated }: WidgetMessage) => getDateString(dateCreated));

type Reading = {
  /** Any time on the current day, but always the same one: the days are drawn again when it changes. */
  today: number;
  firstUnreadId?: string | null;
};

/** The messages, oldest first, with a separator above each day and one before the first unread message. */
export function messageRows(
  messages: readonly WidgetMessage[],
  { today, firstUnreadId }: Reading,
): MessageRow[] {
  const rows: MessageRow[] = [];
  let above: MessageRow | undefined;
  /**
   * The gap depends on the next row, but is added to the one above, so that messages keep their place when older
   * ones load.
   */
  const add = (row: MessageRow) => {
    const room = roomAround(row);
    if (above) above.space += room.above;
    row.space = room.below;
    rows.push(row);
    above = row;
  };
  const dayOfEach = messages.map(dayOf);
  messages.forEach((message, index) => {
    const [older, newer] = [messages[index - 1], messages[index + 1]];
    const day = dayOfEach[index]!;
    const isSameDay = older && dayOfEach[index - 1] === day;
    if (!isSameDay) add({ kind: 'day', key: `day of ${message.$key}`, date: day, today, space: 0 });
    else if (message._id === firstUnreadId) add({ kind: 'unread', key: 'unread', space: 0 });
    add({
      kind: 'message',
      key: message.$key,
      message,
      isFirstInGroup: !isSameDay || older.author._id !== message.author._id,
      isLastInGroup: !newer || dayOfEach[index + 1] !== day || newer.author._id !== message.author._id,
      space: 0,
    });
  });
  return rows;
}

/** When the customer reads a message, its record changes twice, but it looks the same. */
function looksSame(one: WidgetMessage, other: WidgetMessage): boolean {
  if (one === other) return true;
  const seen = { isUnread: false, whoRead: [] };
  const drawn = { ...one, ...seen };
  return replaceEqualDeep(drawn, { ...other, ...seen }) === drawn;
}

/** Most rows don't change when a message arrives, and don't need to render again. */
export function isSameRow(one: MessageRow, other: MessageRow): boolean {
  if (one.key !== other.key || one.space !== other.space) return false;
  if (one.kind === 'day' && other.kind === 'day') return one.today === other.today;
  if (one.kind !== 'message' || other.kind !== 'message') return true;
  return (
    looksSame(one.message, other.message) &&
    one.isFirstInGroup === other.isFirstInGroup &&
    one.isLastInGroup === other.isLastInGroup
  );
}

/** The row to scroll to for a message: the separator above it, if there is one. */
export function indexOfMessage(rows: readonly MessageRow[], id: string): number {
  const index = rows.findIndex((row) => row.kind === 'message' && row.message._id === id);
  return rows[index - 1]?.kind === 'message' ? index : Math.max(index - 1, -1);
}
