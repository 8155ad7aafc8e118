import { Linking } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { eventReporter, type MessageAction } from '../core';
import { mergeHandlers } from './mergeHandlers';
import { openMessageLink } from './messageLinks';

afterEach(eventReporter.reset);

const anAction = (type: string, fields: object = {}) => ({ _id: 'a', type, ...fields }) as MessageAction;
const phone = anAction('call', { phone: '+7 916 123-45-67' });
const fail = () => {
  throw new Error('no');
};

it.each([
  ['a phone', phone, {}, 'tel:+79161234567', 'SUCCESS'],
  ['a page', anAction('url', { url: '//velto.example/a' }), {}, 'http://velto.example/a', 'SUCCESS'],
  ['an app', anAction('deeplink', { url: 'rarazavi://orders' }), {}, 'rarazavi://orders', 'SUCCESS'],
  ['a script', anAction('url', { url: 'javascript:alert(1)' }), {}, undefined, 'ERROR'],
  ['a hidden script', anAction('url', { url: '\u0001java\tscript:alert(1)' }), {}, undefined, 'ERROR'],
  ['no phone', anAction('call'), {}, undefined, 'NOT_PROCESSED'],
  [
    'what only a chat knows',
    anAction('wizard'),
    { messageActionPostHandler: () => true },
    undefined,
    'SUCCESS',
  ],
  ['what a chat does itself', phone, { messageActionPreHandler: async () => true }, undefined, 'SUCCESS'],
  ['what a chat fails to do', phone, { messageActionPreHandler: fail }, undefined, 'ERROR'],
])('handles %s', async (_name, action, handlers, opened, outcome) => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const events: string[] = [];
  eventReporter.addListeners([({ type }) => events.push(type)]);
  await mergeHandlers(mergeHandlers(handlers)).messageActionHandler(action, '7');
  expect(openURL.mock.calls).toEqual(opened ? [[opened]] : []);
  expect(events).toEqual(['MESSAGE_ACTION_HANDLER', `MESSAGE_ACTION_HANDLER_${outcome}`]);
});

it('tells why a link does not open', async () => {
  vi.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'));
  await expect(openMessageLink('tel:112')).rejects.toThrow('Не удалось позвонить по номеру');
  await expect(openMessageLink('https://velto.example')).rejects.toThrow('Не удалось открыть ссылку');
});

it.each([true, false])('asks the customer, who answers %s', async (answer) => {
  const confirm = vi.fn(() => answer);
  vi.stubGlobal('confirm', confirm);
  await expect(mergeHandlers().callConfirmDialog({ message: 'Позвонить?' })).resolves.toBe(answer);
  expect(confirm).toHaveBeenCalledWith('Позвонить?');
});
