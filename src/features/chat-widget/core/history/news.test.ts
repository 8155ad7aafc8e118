import { expect, it } from 'vitest';
import { parseMessage, type WidgetMessage } from '../api/records';
import { createStubMessage } from '../messages/createStubMessage';
import { receiveAnswer } from './arrivals';
import { addReaders, receiveNews, removeMessage } from './news';
import { createEmptyMessengerPage, type MessengerPage } from './pages';
import { aServerMessage, aUser } from './pretendServer';

const chat = { _id: '7', messagesCount: null, unreadMessageCount: null };
const pageOf = (...messages: WidgetMessage[]): MessengerPage => createEmptyMessengerPage(chat, messages);
const aMessage = (_id: number, text = '', fields: Partial<WidgetMessage> = {}) =>
  ({ ...parseMessage(aServerMessage(`${_id}`, { author: 'Анна', text }))!, ...fields }) as WidgetMessage;
const image = { $key: '', _id: '1', host: '', original: '', url: '', probeUrl: '', previewUrl: '' };
const photo = [{ ...image, width: null, height: null }];

function anUnsent(key: number, text: string, { images = [], ...fields }: Partial<WidgetMessage> = {}) {
  const message = createStubMessage(
    {
      $key: `${key}-sent`,
      $state: 'send',
      author: aUser('Анна'),
      text,
      dateCreated: new Date(key).toISOString(),
    },
    images,
  );
  return { ...message, $sentAfter: '10', ...fields } as WidgetMessage;
}
const failed = { $state: 'error' } as const;

it.each<[string, WidgetMessage[], WidgetMessage, string[]]>([
  [
    'the first of two equal ones',
    [anUnsent(11, 'Да'), anUnsent(12, 'Да')],
    aMessage(20, 'Да'),
    ['20=11-sent', '12-sent'],
  ],
  [
    'one on its way before one that failed',
    [anUnsent(11, 'Да', failed), anUnsent(12, 'Да')],
    aMessage(20, 'Да'),
    ['11-sent', '20=12-sent'],
  ],
  [
    'one whose text the server hides',
    [anUnsent(11, '+7 916')],
    aMessage(20, '***', { rawText: '+7 916' }),
    ['20=11-sent'],
  ],
  ['no photo by a text', [anUnsent(11, 'Да', { images: photo })], aMessage(20, 'Да'), ['20', '11-sent']],
  [
    'none that was written later',
    [anUnsent(11, 'Да', { $sentAfter: '20' })],
    aMessage(20, 'Да'),
    ['20', '11-sent'],
  ],
  [
    'none that is known to be another',
    [anUnsent(11, 'Да', { $others: ['20'] })],
    aMessage(20, 'Да'),
    ['20', '11-sent'],
  ],
])('lets a new message take the place of %s', (_which, unsent, arrived, expected) => {
  const [page] = receiveNews([pageOf(aMessage(10), ...unsent)], { chat, messages: [arrived] });
  const places = page!.messages.slice(1).map(({ $key, _id }) => ($key === _id ? _id : `${_id}=${$key}`));
  expect(places).toEqual(expected);
});

it('changes only the page that holds the message, and leaves out a change in what is not loaded', () => {
  const pages = [{ ...pageOf(aMessage(10), aMessage(11)), hasPrev: true }, pageOf(aMessage(20))];
  const changed = receiveNews(pages, { chat, messages: [aMessage(11, 'changed'), aMessage(5, 'changed')] });
  expect(changed.map(({ messages }) => messages.map(({ text }) => text))).toEqual([['', 'changed'], ['']]);
  expect(changed[1]).toBe(pages[1]);
  expect(receiveNews(changed, { chat, messages: [aMessage(20)] })).toBe(changed);
});

it('keeps a message as read if the response to sending it comes late', () => {
  const sent = aMessage(20, 'Да');
  const arrived = receiveNews([pageOf(anUnsent(11, 'Да'))], { chat, messages: [sent] });
  const users = [{ userId: 'Пётр', userType: 'PROFILE', extUserId: '1' }];
  const read = addReaders({ shownMessages: [{ messageId: 20, users }] })(arrived);
  expect(receiveAnswer(read, '11-sent', sent)).toBe(read);
});

it('shows a message as deleted, and who has read one', () => {
  const readers = [aUser('Пётр'), aUser('Иван')];
  const pages = [pageOf(aMessage(10, '', { whoRead: readers, isHiddenDeleted: true }))];
  expect(removeMessage(pages, { id: 10 })[0]!.messages).toMatchObject([
    { isDeleted: true, isHiddenDeleted: true },
  ]);
  expect(removeMessage(pages, { id: 9 })).toBe(pages);
  const users = [{ userId: 'Пётр', userType: 'PROFILE', extUserId: '1' }];
  const [read] = addReaders({ shownMessages: [{ messageId: 10, users }] })(pages)[0]!.messages;
  expect(read!.whoRead.map(({ _id }) => _id)).toEqual(['Иван', 'Пётр']);
});
