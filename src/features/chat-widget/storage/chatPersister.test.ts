import { beforeEach, expect, it } from 'vitest';
import { deleteToken, setToken } from '@core/network';
import { keyValue } from '@platform/storage';
import { issueToken } from '../../../../stand/auth/sessions';
import { aCustomer } from '../../../../stand/client/customers';
import { makeWorld } from '../../../../stand/world';
import type { WidgetMessage } from '../core';
import { parseMessage } from '../core/api/records';
import { aServerMessage } from '../core/history/pretendServer';
import { chatPersister, forgetUnsentMessages } from './chatPersister';

beforeEach(async () => {
  await keyValue.clear();
  return deleteToken;
});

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
  expect(JSON.parse((await keyValue.get('chat-widget-rn-failedMessages'))!)).toMatchObject({
    7: [{ $key: '2' }],
    8: [{ $key: '3' }],
  });
});

it('begins anew when what is stored can not be read', async () => {
  await keyValue.set('chat-widget-rn-inputText', '{');
  expect(await inputText.get('7')).toBe('');
  await inputText.set('7', 'Здравств');
  expect(await keyValue.get('chat-widget-rn-inputText')).toBe('{"7":"Здравств"}');
});

it.each(['5', '{}', '[null]', '[{}]', '[{"_id":"1-sent","$key":"1-sent","author":{}}]'])(
  'leaves out what is damaged, like %s',
  async (stored) => {
    await keyValue.set('chat-widget-rn-failedMessages', `{"7":${stored}}`);
    await keyValue.set('chat-widget-rn-inputText', `{"7":${stored}}`);
    expect([await keysOf('7'), await inputText.get('7')]).toEqual([[], '']);
    await failedMessages.add('7', aMessage('1'));
    expect(await keysOf('7')).toEqual(['1']);
  },
);

const signIn = (id: string) => setToken(issueToken(makeWorld(), aCustomer({ id })));
const kept = async () => [await inputText.get('7'), await keysOf('7')];

it('keeps what each customer of the device has written, and shows it to nobody else', async () => {
  await signIn('42');
  await failedMessages.add('7', aMessage('1'));
  expect(await inputText.get('7')).toBe('');
  await deleteToken();
  await inputText.set('7', 'Код от домофона 12'); // the chat closes
  expect(await kept()).toEqual(['', []]);

  await signIn('43');
  expect(await kept()).toEqual(['', []]);
  await inputText.set('7', 'Спасибо');
  await signIn('42');
  expect(await kept()).toEqual(['Код от домофона 12', ['1']]);

  await forgetUnsentMessages('42');
  expect(await kept()).toEqual(['', []]);
  await signIn('43');
  expect(await kept()).toEqual(['Спасибо', []]);
  await forgetUnsentMessages('42');
  expect(await kept()).toEqual(['Спасибо', []]);
});

it.each([
  ['without a customer', {}, 'Здравствуйте'],
  ['of this customer', { customerId: '42' }, 'Здравствуйте'],
  ['of another customer', { customerId: '43' }, ''],
  ['with damaged data of others', { customerId: '43', others: 5 }, ''],
])('reads a record %s, as earlier versions stored it', async (_whose, fields, expected) => {
  await keyValue.set('chat-widget-rn-inputText', JSON.stringify({ ...fields, 7: 'Здравствуйте' }));
  await signIn('42');
  expect(await inputText.get('7')).toBe(expected);
  await signIn('43');
  expect(await inputText.get('7')).toBe(expected ? '' : 'Здравствуйте');
});
