import { expect, it } from 'vitest';
import { aLongChat, aMessage, bot, customer, specialist } from './chatSamples';
import { indexOfMessage, isSameRow, type MessageRow, messageRows } from './messageRows';

const today = Date.parse('2027-03-05T12:00:00');

const at = (_id: string, dateCreated: string, author = specialist) => aMessage({ _id, dateCreated, author });

/** "5 ‹›" is a message that is both first and last in its group. The space below it follows the slash. */
const told = (rows: MessageRow[]) =>
  rows.map((row) => {
    if (row.kind !== 'message') return `${row.kind === 'day' ? row.date : row.kind} / ${row.space}`;
    const run = (row.isFirstInGroup ? '‹' : '') + (row.isLastInGroup ? '›' : '');
    return `${row.message._id} ${run} / ${row.space}`;
  });

it('tells days, runs and where the unread messages begin', () => {
  const rows = messageRows(
    [
      at('1', '2027-03-04T23:58:00'),
      at('2', '2027-03-04T23:59:00'),
      at('3', '2027-03-05T00:01:00'),
      at('4', '2027-03-05T00:02:00'),
      at('5', '2027-03-05T00:03:00', customer),
      at('6', '2027-03-05T00:04:00', bot),
      at('7', '2027-03-05T00:05:00'),
    ],
    { today, firstUnreadId: '4' },
  );
  expect(told(rows)).toEqual([
    '2027-03-04 / 24',
    '1 ‹ / 4',
    '2 › / 24',
    '2027-03-05 / 24',
    '3 ‹ / 16',
    'unread / 12',
    '4 › / 8',
    '5 ‹› / 24',
    '6 ‹› / 24',
    '7 ‹› / 0',
  ]);
  expect(indexOfMessage(rows, '4')).toBe(5);
  expect(indexOfMessage(rows, '3')).toBe(3);
  expect(indexOfMessage(rows, '2')).toBe(2);
  expect(indexOfMessage(rows, '9')).toBe(-1);
});

it('leaves the line above a day to tell that the unread messages begin with it', () => {
  const rows = messageRows([at('1', '2027-03-04T12:00:00'), at('2', '2027-03-05T12:00:00')], {
    today,
    firstUnreadId: '2',
  });
  expect(rows.map(({ kind }) => kind)).toEqual(['day', 'message', 'day', 'message']);
});

it('changes two rows at most when a message comes, and none below when a page of older ones does', () => {
  const messages = aLongChat(90);
  const rows = messageRows(messages.slice(30, 89), { today });
  const changed = (next: MessageRow[]) => {
    const before = new Map(rows.map((row) => [row.key, row]));
    return next.filter((row) => !before.has(row.key) || !isSameRow(before.get(row.key)!, row));
  };
  expect(changed(messageRows(messages.slice(30), { today })).map(({ key }) => key)).toEqual(['1088', '1089']);
  const older = changed(messageRows(messages.slice(0, 89), { today }));
  expect(older.filter((row) => row.kind === 'message' && Number(row.key) > 1030)).toEqual([]);
});

it('draws a message again once the other side has read it, but not for being seen by the customer', () => {
  const rowOf = (changes: object) =>
    messageRows([{ ...aMessage({ isUnread: true }), ...changes }], { today })[1]!;
  const seen = rowOf({ isUnread: false, whoRead: [customer], $whoRead: [specialist] });
  expect(isSameRow(rowOf({}), seen)).toBe(true);
  expect(isSameRow(rowOf({}), rowOf({ $whoRead: [] }))).toBe(false);
  expect(isSameRow(rowOf({}), rowOf({ isDeleted: true }))).toBe(false);
});
