import { act, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { setToken } from '@core/network';
import { issueToken } from '../../../../../stand/auth/sessions';
import { findChat } from '../../../../../stand/chat/chats';
import { aCustomer } from '../../../../../stand/client/customers';
import { anna, chatProps, inChat } from '../../../../../tests/inChat';
import { useDeleteMessageMutation } from './useDeleteMessageMutation';
import { useEditMessageMutation } from './useEditMessageMutation';
import { useMessagesQuery } from './useMessagesQuery';
import { useReadMessagesMutation } from './useReadMessagesMutation';
import { useFailedMessages, useSendMessageMutation } from './useSendMessageMutation';

async function openChat() {
  const { result, ...server } = inChat(() => ({
    messages: useMessagesQuery(chatProps, { initialScroll: 'end' }).data?.pages.at(-1)?.messages,
    send: useSendMessageMutation(chatProps).mutateAsync,
    edit: useEditMessageMutation(chatProps).mutateAsync,
    remove: useDeleteMessageMutation(chatProps).mutateAsync,
    read: useReadMessagesMutation(chatProps).mutateAsync,
    resend: useFailedMessages(chatProps).resend,
  }));
  await waitFor(() => expect(result.current.messages).toBeDefined());
  return { ...server, chat: () => result.current, last: () => result.current.messages!.at(-1)! };
}

it('changes and deletes a message at once, and takes a refused deletion back', async () => {
  const { chat, last, stand } = await openChat();
  await act(() => chat().send({ chatId: chatProps.chatId, text: 'Привед', author: anna }));
  const { $key, _id: messageId } = last();

  const slowly = (operation: string) => stand.fault({ operation, kind: 'slow', ms: 300 });

  slowly('ChatWidgetEditMessage');
  const edited = chat().edit({ messageId, text: 'Привет', savedImageIds: [] });
  await waitFor(() => expect(last()).toMatchObject({ $state: 'edit', text: 'Привет' }));
  await act(() => edited);
  expect(last()).toMatchObject({ $key, text: 'Привет' });
  expect(last().$state).toBeUndefined();

  stand.fault({ operation: 'ChatWidgetEditMessage', kind: 'graphqlError' });
  await act(() => expect(chat().edit({ messageId, text: 'Пока', savedImageIds: [] })).rejects.toBeDefined());
  act(() => chat().resend(last())); // the server has the message already
  expect(last().$state).toBe('error');

  stand.fault({ operation: 'ChatWidgetDeleteMessage', kind: 'graphqlError' });
  await act(() => expect(chat().remove({ messageId })).rejects.toBeDefined());
  expect(last()).toMatchObject({ $state: undefined, isDeleted: false });

  slowly('ChatWidgetDeleteMessage');
  const removed = chat().remove({ messageId });
  await waitFor(() => expect(last()).toMatchObject({ $state: 'delete', isDeleted: true }));
  await act(() => removed);
  expect(last()).toMatchObject({ $state: undefined, isDeleted: true });
});

it('counts messages as read at once, and tells the server again if that fails', async () => {
  const { chat, last, stand, world } = await openChat();
  const { _id: messageId, isUnread } = last();
  expect(isUnread).toBe(true);
  vi.useFakeTimers({ shouldAdvanceTime: true });
  stand.fault({ operation: 'ChatWidgetMessageShown', kind: 'graphqlError', times: 2 });
  const read = chat().read({ shownMessagesIds: [messageId] });
  await waitFor(() => expect(last().isUnread).toBe(false));
  const readBy = () =>
    findChat(world.chats, world.orders[0]!, '1001')!.messages.find(({ id }) => id === messageId)!.readBy;
  expect(readBy()).toEqual([]);
  await act(() => vi.advanceTimersByTimeAsync(9500));
  await act(() => read);
  expect(readBy()).toEqual(['CLIENT']);
});

it('tells the server nothing about messages read by a customer who has signed out since', async () => {
  const { asked, chat, last, stand, world } = await openChat();
  vi.useFakeTimers({ shouldAdvanceTime: true });
  stand.fault({ operation: 'ChatWidgetMessageShown', kind: 'graphqlError' });
  void chat()
    .read({ shownMessagesIds: [last()._id] })
    .catch(() => {});
  await waitFor(() => expect(asked('ChatWidgetMessageShown')).toHaveLength(1));
  await setToken(issueToken(world, aCustomer({ id: '43' })));
  await act(() => vi.advanceTimersByTimeAsync(200_000));
  expect(asked('ChatWidgetMessageShown')).toHaveLength(1);
});
