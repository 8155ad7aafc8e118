import { expect, it, vi } from 'vitest';
import type { ImageMessage, MessageImage, WidgetMessage } from '../api/records';
import { createStubMessage } from './createStubMessage';
import { buildEnrichMessages } from './enrichMessages';
import { getReadableDate, getReadableTime } from './readableDates';
import { isSameMessage, updateMessageKeys } from './sameMessage';

const anna = { _id: 'CLIENT-1', extUserId: '1', extUserType: 'CLIENT' };
const ivan = { _id: 'PROFILE-2', extUserId: '2', extUserType: 'PROFILE' };
const bot = { _id: 'BOT-3', extUserId: '3', extUserType: 'BOT' };
const image = (_id: string): MessageImage => ({
  $key: _id,
  _id,
  host: '',
  original: '',
  url: '',
  probeUrl: '',
  previewUrl: '',
  width: null,
  height: null,
});

const aMessage = (_id: string, fields: Partial<WidgetMessage> = {}, images?: MessageImage[]) =>
  ({ ...createStubMessage({ $key: _id, author: anna, text: 'Да' }, images), ...fields }) as WidgetMessage;

const formatted = { __typename: 'FormatMessage', formattedText: '<b>Да</b>' } as const;

it.each([
  ['equal texts of one author', aMessage('1'), aMessage('2'), true],
  ['equal texts of two', aMessage('1'), aMessage('2', { author: ivan }), false],
  ['different texts', aMessage('1'), aMessage('2', { text: 'Нет' }), false],
  ['one id', aMessage('1'), aMessage('2', { _id: '1', author: ivan, text: 'Нет' }), true],
  ['one key', aMessage('1'), aMessage('2', { $key: '1', text: 'Нет' }), true],
  ['as many pictures', aMessage('1', {}, [image('a')]), aMessage('2', { text: '' }, [image('b')]), true],
  ['fewer pictures', aMessage('1', {}, [image('a')]), aMessage('2', {}, [image('a'), image('b')]), false],
  ['pictures and a text', aMessage('1', {}, [image('a')]), aMessage('2'), true],
  ['equal HTML', aMessage('1', formatted), aMessage('2', { ...formatted, text: '' }), true],
])('compares %s', (_name, one, other, expected) => {
  expect(isSameMessage(one, other)).toBe(expected);
  expect(isSameMessage(other, one)).toBe(expected);
});

it('gives the pictures of a message keys that follow its own', () => {
  const sent = aMessage('5-sent', {}, [image('a')]) as ImageMessage;
  expect(sent.images).toMatchObject([{ _id: '5-sent-a-image', $key: '5-sent-a-image' }]);
  const received = updateMessageKeys(aMessage('7', { images: [image('b')] }, [image('b')]), '5-sent');
  expect(received).toMatchObject({
    $key: '5-sent',
    _id: '7',
    images: [{ _id: 'b', $key: '5-sent-b-image' }],
  });
});

const behaviour = {
  $typeMapping: { outbound: ['currentUser'], system: ['BOT'] },
  whoReadProcessor: ({ whoRead }: WidgetMessage) => whoRead,
  messageHtmlProcessor: ({ $type }: WidgetMessage) => `${$type}`,
};

it('orders messages by date and number over all pages, and puts last what is being sent', () => {
  const at = (time: string) => ({ dateCreated: `2024-05-31T${time}` });
  const older = [
    aMessage('9', at('12:00:00Z')),
    aMessage('2-sent', { ...at('08:00:00Z'), $state: 'send' }),
    aMessage('7', { ...at('12:00:00Z'), isDeleted: true }),
  ];
  const newer = [
    aMessage('10', at('12:00:00Z')),
    aMessage('8', { ...at('12:00:00Z'), isHiddenDeleted: true }),
    aMessage('6', at('14:59:00+03:00')),
  ];
  const before = structuredClone([older, newer]);
  const enrich = buildEnrichMessages(anna, behaviour);
  const shown = enrich([{ messages: older }, { messages: newer }]);
  expect(shown.map(({ _id }) => _id)).toEqual(['6', '7', '9', '10', '2-sent']);
  expect([older, newer]).toEqual(before);

  const next = enrich([{ messages: older }, { messages: [...newer, aMessage('11', at('13:00:00Z'))] }]);
  expect(next.map((message) => shown.indexOf(message))).toEqual([0, 1, 2, 3, -1, 4]);
});

it.each([
  [anna, {}, 'outbound'],
  [ivan, {}, 'inbound'],
  [bot, {}, 'system'],
  [bot, { system: [] }, 'inbound'],
  [{ ...ivan, _id: 'SESSION-4', extUserType: 'SESSION' }, { outbound: ['SESSION'] }, 'outbound'],
  [anna, { outbound: [], system: ['currentUser'] }, 'system'],
])('puts %o with %o on the side %s', (author, mapping, expected) => {
  const $typeMapping = { ...behaviour.$typeMapping, ...mapping };
  const enrich = buildEnrichMessages(anna, { ...behaviour, $typeMapping });
  const [message] = enrich([{ messages: [aMessage('1', { ...formatted, author })] }]);
  expect(message).toMatchObject({ $type: expected, formattedText: expected });
});

it.each([
  ['2024-03-05T09:05:00', 'Сегодня', '9:05'],
  ['2024-03-04', 'Вчера', '0:00'],
  ['2024-03-03T23:59:00', '3 марта', '23:59'],
  ['2023-04-02', '2 апреля', '0:00'],
  ['2023-03-31', '31 марта 23', '0:00'],
  ['2009-12-31', '31 декабря 9', '0:00'],
  ['soon', '', ''],
  [null, '', ''],
])('tells the date %s as "%s" and "%s"', (date, day, time) => {
  vi.useFakeTimers({ now: new Date('2024-03-05T12:00:00') });
  expect(getReadableDate(date, { useRelativeDates: true, useOptionalYear: true })).toBe(day);
  expect(getReadableTime(date)).toBe(time);
  vi.useRealTimers();
});
