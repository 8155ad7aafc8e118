import { beforeEach, expect, it, vi } from 'vitest';
import { parseMessage, type WidgetMessage } from '../api/records';
import { aServerMessage } from '../history/pretendServer';
import { chatPersister } from './chatPersister';

const device = vi.hoisted(() => new Map<string, string>());
vi.mock('@platform/storage', () => ({
  keyValue: {
    get: async (key: string) => device.get(key) ?? null,
    set: async (key: string, text: string) => void device.set(key, text),
  },
}));
beforeEach(() => device.clear());

const { failedMessages, inputText } = chatPersister;
const aMessage = (_id: string): WidgetMessage =>
  parseMessage(aServerMessage(_id, { author: 'Анна', text: '' }))!;
const keysOf = async (chatId: string) => (await failedMessages.get(chatId)).map(({ $key }) => $key);

it('keeps all of what fails at once, each message once', async () => {
  await Promise.all([
    failedMessages.add('7', aMessage('1')),
    failedMessages.add('7', aMessage('2')),
    failedMessages.add('8', aMessage('3')),
    failedMessages.add('7', aMessage('1')),
  ]);
  expect([await keysOf('7'), await keysOf('8')]).toEqual([['1', '2'], ['3']]);
  await failedMessages.remove('7', '1');
  await failedMessages.remove('9', '1');
  expect(JSON.parse(device.get('chat-widget-rn-failedMessages')!)).toMatchObject({
    7: [{ $key: '2' }],
    8: [{ $key: '3' }],
  });
});

it('begins anew when what is stored can not be read', async () => {
  device.set('chat-widget-rn-inputText', '{');
  expect(await inputText.get('7')).toBe('');
  await inputText.set('7', 'Здравств');
  expect(device.get('chat-widget-rn-inputText')).toBe('{"7":"Здравств"}');
});

it.each(['5', '{}', '[null]', '[{}]', '[{"_id":"1-sent","$key":"1-sent"}]'])(
  'leaves out what is damaged, like %s',
  async (stored) => {
    device.set('chat-widget-rn-failedMessages', `{"7":${stored}}`);
    device.set('chat-widget-rn-inputText', `{"7":${stored}}`);
    expect([await keysOf('7'), await inputText.get('7')]).toEqual([[], '']);
    await failedMessages.add('7', aMessage('1'));
    expect(await keysOf('7')).toEqual(['1']);
  },
);
