import { useQueryClient } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { type PropsWithChildren, useState } from 'react';
import { Linking } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { wait } from '@core/waiting';
import { say } from '../../../stand/chat/changeChat';
import { offerContacts } from '../../../stand/chat/offers';
import { changeSpecialist } from '../../../stand/profile/changeSpecialist';
import { tell } from '../../../stand/world';
import { anna, chatProps, inChat } from '../../../tests/inChat';
import { PhoneFrame } from '../../../tests/PhoneFrame';
import { useChatSafeAreaContext } from './ChatSafeArea';
import {
  type ChatClient,
  ChatClientProvider,
  createStubMessage,
  getChatsKey,
  useChatActions,
  useChatClient,
  useChatQuery,
  useChatSubscription,
  useFirstUnreadMessageId,
  useMessageActionHandler,
  useMessagesQuery,
  useMessagesSubscription,
  useNotifyIsTyping,
  useNotifyIsTypingQuery,
  useNotifyIsTypingRtpEvent,
  useSendMessageMutation,
  useSendMutationAdditionalVariables,
  useWidgetQueriesRefetch,
  type WidgetMessage,
} from './core';
import { getWidgetStorageKey } from './core/api/queryKeys';
import { useHandlers } from './handlers/useHandlers';
import { Providers } from './Providers';
import { useDraft } from './sender/useDraft';
import { chatPersister } from './storage/chatPersister';

afterEach(() => {
  vi.useRealTimers();
  return chatPersister.inputText.set(chatProps.chatId, '');
});

it('follows a chat, also after a cut, and finds it old once it was left', async () => {
  const use = () => {
    useChatSubscription(chatProps);
    useMessagesSubscription(chatProps);
    useWidgetQueriesRefetch(chatProps);
    return {
      chat: useChatQuery(chatProps).data,
      pages: useMessagesQuery(chatProps, { initialScroll: 'end' }).data,
    };
  };
  const { asked, queryClient, result, stand, unmount, world } = inChat(use);
  await waitFor(() => expect(result.current.pages?.pages).toHaveLength(1));
  expect(result.current.chat).toMatchObject({ writable: true, currentUser: { extUserType: 'CLIENT' } });

  act(() => changeSpecialist(world, { id: '1001', isBanned: true }));
  await waitFor(() => expect(result.current.chat?.writable).toBe(false));
  expect([asked('ChatWidgetMessengerChats'), asked('ChatWidgetMessengerChatMessages')]).toMatchObject([
    { length: 1 },
    { length: 1 },
  ]);

  act(stand.cut);
  await waitFor(() => expect(asked('ChatWidgetMessengerChats')).toHaveLength(2));
  expect(asked('ChatWidgetMessengerChatMessages')).toHaveLength(2);

  const isOld = () => queryClient.getQueryState(getChatsKey(chatProps))?.isInvalidated;
  await waitFor(() => expect(isOld()).toBe(false));
  unmount();
  expect(isOld()).toBe(true);
});

it('keeps what the socket has told of a chat against older responses, but not against newer ones', async () => {
  const { asked, queryClient, result, stand, world } = inChat(() => {
    useChatSubscription(chatProps);
    useWidgetQueriesRefetch(chatProps);
    return useChatQuery(chatProps).data;
  });
  await waitFor(() => expect(result.current?.writable).toBe(true));
  const untilLoaded = async (count: number) => {
    await waitFor(() => expect(asked('ChatWidgetMessengerChats')).toHaveLength(count));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  };
  const ban = (isBanned: boolean) => changeSpecialist(world, { id: '1001', isBanned });
  const banWhileLoading = async () => {
    stand.fault({ operation: 'ChatWidgetMessengerChats', kind: 'late', ms: 600 });
    act(stand.cut);
    await act(() => wait(200)); // the socket subscribes again
    act(() => ban(true));
    await waitFor(() => expect(result.current?.writable).toBe(false));
  };
  await banWhileLoading();
  await untilLoaded(2);
  expect(result.current?.writable).toBe(false);

  act(() => ban(false));
  await waitFor(() => expect(result.current?.writable).toBe(true));
  await banWhileLoading();
  act(stand.cut);
  ban(false); // the socket doesn't tell
  await untilLoaded(4);
  expect(result.current?.writable).toBe(true);
});

it('does what the buttons of a chat and of its messages are for', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const confirm = vi.fn(() => false);
  vi.stubGlobal('confirm', confirm);
  const onSuccess = vi.fn();
  const { asked, queryClient, result, stand, world } = inChat(() => ({
    ...useMessageActionHandler(chatProps, useHandlers()),
    pages: useMessagesQuery(chatProps, { initialScroll: 'end' }).data?.pages,
    chatActions: useChatActions(chatProps, {}, { onSuccess }),
  }));
  const order = world.orders.find(({ id }) => id === '812')!;
  say(world, order, '1001', offerContacts());
  await waitFor(() => expect(result.current.pages?.at(-1)?.messages).toHaveLength(3));
  const message = () => result.current.pages!.at(-1)!.messages.at(-1)!;
  const press = () => act(async () => result.current.onMessageAction(message().buttons[0]!, message()._id));

  await press();
  expect(confirm).toHaveBeenCalledWith('Показать специалисту ваш телефон?');
  expect(asked('ChatWidgetCallMessageAction')).toEqual([]);

  confirm.mockReturnValue(true);
  await press();
  await waitFor(() => expect(message().buttons).toMatchObject([{ type: 'call', label: 'Позвонить' }]));
  expect(openURL.mock.calls).toEqual([['tel:+79000001001']]);
  expect(result.current.isLoading).toBe(false);

  const [{ data: actions }, { mutateAsync: callAction }] = result.current.chatActions;
  expect(actions).toMatchObject([{ _id: 'msngr_cl_p_nazn' }]);
  // A response that was requested before the choice must not bring its button back.
  stand.fault({ operation: 'ChatWidgetMessengerChats', kind: 'late', ms: 300 });
  const refreshing = queryClient.refetchQueries({ queryKey: getChatsKey(chatProps) });
  await waitFor(() => expect(asked('ChatWidgetMessengerChats')).toHaveLength(2));
  await act(() => callAction({ chatId: chatProps.chatId, action: actions![0]!._id }));
  await act(() => refreshing);
  await waitFor(() => expect(result.current.chatActions[0].data).toMatchObject([{ _id: 'msngr_p_snyat' }]));
  expect(onSuccess.mock.lastCall?.[0]).toMatchObject({ _id: chatProps.chatId });
});

it('tells the other side who is typing, and forgets it', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] });
  let text = '';
  const { asked, rerender, result, unmount, world } = inChat(() => {
    useNotifyIsTyping(chatProps, text);
    useNotifyIsTypingRtpEvent();
    return [useNotifyIsTypingQuery('8121001'), useNotifyIsTypingQuery('8121002')].map((list) =>
      list.map(({ extUserId }) => extUserId),
    );
  });
  const notices = () =>
    asked('ChatWidgetNotifyIsTyping').map(({ variables }) => (variables as Notice).isWriting);
  type Notice = { isWriting: boolean };
  const type = async (ms: number) => {
    for (let passed = 0; passed < ms; passed += 500) {
      text += 'а';
      rerender();
      await act(() => vi.advanceTimersByTimeAsync(500));
    }
  };
  await type(3000);
  expect(notices()).toEqual([]);
  await type(6000);
  expect(notices()).toEqual([true, true]);
  await act(() => vi.advanceTimersByTimeAsync(3500));
  expect(notices()).toEqual([true, true, false]);

  const write = (containerId: string, isWriting = true) =>
    act(async () =>
      tell(world, world.customers[0]!.id, 'MSG_IS_WRITING_TO_CHAT', {
        containerId,
        extUserId: '1001',
        isWriting,
      }),
    );
  await write('8121001');
  await act(() => vi.advanceTimersByTimeAsync(3000));
  await write('8121001');
  await write('8121002');
  expect(result.current).toEqual([['1001'], ['1001']]);
  await write('8121002', false);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(result.current).toEqual([['1001'], []]);
  await act(() => vi.advanceTimersByTimeAsync(2500));
  expect(result.current).toEqual([[], []]);

  unmount();
  await vi.advanceTimersByTimeAsync(0);
  expect(notices()).toEqual([true, true, false, false]);
});

it("keeps an unsent text, and never puts the device's over it", async () => {
  const open = () => inChat(() => useDraft(chatProps));
  const first = open();
  act(() => first.result.current[1]('Добрый'));
  act(() => first.result.current[1]('…', true));
  expect(first.result.current[0]).toBe('…');
  act(() => first.result.current[1]((written) => `${written} день`));
  first.unmount();

  // The cache may still have the same draft from an earlier visit.
  const second = inChat(() => {
    const cache = useQueryClient();
    const kept = { draftText: 'Добрый день', failedMessages: [] };
    useState(() => cache.setQueryData(getWidgetStorageKey(chatProps), kept));
    return useDraft(chatProps);
  });
  await waitFor(() => expect(second.result.current[0]).toBe('Добрый день'));
  second.unmount();

  const third = open();
  act(() => third.result.current[1]('Привет'));
  await act(() => chatPersister.inputText.get(chatProps.chatId));
  expect(third.result.current[0]).toBe('Привет');
  third.unmount();
  expect(await chatPersister.inputText.get(chatProps.chatId)).toBe('Привет');

  // Once sent, the draft is deleted from the device immediately, because the app may close at any moment.
  const fourth = open();
  await waitFor(() => expect(fourth.result.current[0]).toBe('Привет'));
  act(() => fourth.result.current[1](''));
  expect(await chatPersister.inputText.get(chatProps.chatId)).toBe('');

  // The same chat can be open on two screens. The one where nothing was written doesn't bring back an old draft.
  fourth.unmount();
  const below = open();
  const above = open();
  act(() => above.result.current[1]('Спасибо'));
  above.unmount();
  below.unmount();
  expect(await chatPersister.inputText.get(chatProps.chatId)).toBe('Спасибо');
});

it('sends what belongs to every message of a chat', async () => {
  const meta = { intercomOrderId: '812' };
  const { asked, result } = inChat(() => {
    useSendMutationAdditionalVariables(chatProps, meta);
    return useSendMessageMutation(chatProps);
  });
  act(() => result.current.mutate({ chatId: chatProps.chatId, text: 'Привет', author: anna }));
  await waitFor(() => expect(asked('ChatWidgetSendMessage')).toMatchObject([{ variables: meta }]));
});

const readOf = (read: string) =>
  Array.from(read, (each, index) => createStubMessage({ $key: `${index}`, text: each, author: anna }));
it.each([
  ['the chat is not ready', false, '+--', 9, undefined],
  ['there is nothing to read', true, '+++', 9, null],
  ['there is nothing at all', true, '', 0, null],
  ['the chat has just begun', true, '---', 3, null],
  ['older ones are not loaded', true, '---', 9, '0'],
  ['some are unread', true, '+--', 3, '1'],
])('opens a chat where %s', (_name, isReady, read, messagesCount, expected) => {
  const isUnread = ({ text }: WidgetMessage) => text === '-';
  const open = { isReady, messages: readOf(read) };
  const { rerender, result } = renderHook(
    (chat) => useFirstUnreadMessageId(chat.messages, messagesCount, chat.isReady, isUnread),
    { initialProps: open },
  );
  expect(result.current).toBe(expected);
  rerender({ isReady: true, messages: readOf('+++-') });
  expect(result.current).toBe(isReady && read ? expected : '3');
});

it.each([
  [{ safeInsetTop: 20 }, { top: 20, bottom: 0 }],
  [{ safeInsetBottom: 0 }, { top: 0, bottom: 0 }],
])('keeps free for %o', (insets, expected) => {
  expect(inChat(useChatSafeAreaContext, insets).result.current).toEqual(expected);
});

it('uses the connection of its host, if there is one', () => {
  const client = {} as ChatClient;
  const wrapper = ({ children }: PropsWithChildren) => (
    <PhoneFrame>
      <ChatClientProvider client={client}>
        <Providers>{children}</Providers>
      </ChatClientProvider>
    </PhoneFrame>
  );
  expect(renderHook(useChatClient, { wrapper }).result.current).toBe(client);
});
