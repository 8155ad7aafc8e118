import { replaceEqualDeep } from '@tanstack/react-query';
import { TOKENS } from '@libs/uikit-rn';
import type { WidgetMessage } from '../api/records';
import { getDateString, getReadableDate } from '../messages/readableDates';

/** What stands below each other in a chat. `space` is what is left free under it, in points. */
export type MessageRow = { key: string; space: number } & (
  | {
      kind: 'message';
      message: WidgetMessage;
      /** It opens or closes what one author wrote in a row on one day. */
      isFirstInGroup: boolean;
      isLastInGroup: boolean;
    }
  /** `label` is how people call the day now: tomorrow it is another word. */
  | { kind: 'day'; date: string; label: string }
  | { kind: 'unread' }
);

const { spaces } = TOKENS;

/** What a row keeps free around itself. Two neighbours add up theirs. */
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

/** Working a day out of a date takes longer than all the rest. */
const days = new WeakMap<WidgetMessage, string>();
function dayOf(message: WidgetMessage): string {
  const known = days.get(message);
  if (known !== undefined) return known;
  const day = getDateString(message.dateCreated);
  days.set(message, day);
  return day;
}

/** The messages, oldest first, with a line above each day and one where the unread ones began. */
export function messageRows(messages: readonly WidgetMessage[], firstUnreadId?: string | null): MessageRow[] {
  const rows: MessageRow[] = [];
  /** The space depends on the row that comes next, and belongs above: so a text keeps its place when older ones come. */
  const add = (row: MessageRow) => {
    const above = rows.at(-1);
    if (above) above.space += roomAround(row).above;
    row.space = roomAround(row).below;
    rows.push(row);
  };
  messages.forEach((message, index) => {
    const [older, newer] = [messages[index - 1], messages[index + 1]];
    const day = dayOf(message);
    const isSameDay = older && dayOf(older) === day;
    if (!isSameDay) {
      const label = getReadableDate(day, { useOptionalYear: true, useRelativeDates: true });
      add({ kind: 'day', key: `day of ${message.$key}`, date: day, label, space: 0 });
    } else if (message._id === firstUnreadId) add({ kind: 'unread', key: 'unread', space: 0 });
    add({
      kind: 'message',
      key: message.$key,
      message,
      isFirstInGroup: !isSameDay || older.author._id !== message.author._id,
      isLastInGroup: !newer || dayOf(newer) !== day || newer.author._id !== message.author._id,
      space: 0,
    });
  });
  return rows;
}

/** That the customer has seen a message changes its record twice, but nothing of its looks. */
function looksSame(one: WidgetMessage, other: WidgetMessage): boolean {
  if (one === other) return true;
  const seen = { isUnread: false, whoRead: [] };
  const drawn = { ...one, ...seen };
  return replaceEqualDeep(drawn, { ...other, ...seen }) === drawn;
}

/** Most rows stay as they were when a message comes, and need not be drawn again. */
export function isSameRow(one: MessageRow, other: MessageRow): boolean {
  if (one.key !== other.key || one.space !== other.space) return false;
  if (one.kind === 'day' && other.kind === 'day') return one.label === other.label;
  if (one.kind !== 'message' || other.kind !== 'message') return true;
  return (
    looksSame(one.message, other.message) &&
    one.isFirstInGroup === other.isFirstInGroup &&
    one.isLastInGroup === other.isLastInGroup
  );
}

/** Where to scroll to for a message: to the line above it, if there is one. */
export function indexOfMessage(rows: readonly MessageRow[], id: string): number {
  const index = rows.findIndex((row) => row.kind === 'message' && row.message._id === id);
  return rows[index - 1]?.kind === 'message' ? index : Math.max(index - 1, -1);
}
