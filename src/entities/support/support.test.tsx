import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, it, vi } from 'vitest';
import { setToken } from '@core/network';
import { useLogout } from '@entities/client';
import { keyValue } from '@platform/storage';
import { holdAnswers, withStand } from '../../../tests/withStand';
import { ChatSupportProvider } from './ChatSupportProvider';
import { clearIntercomChatData, useSupportChatData } from './supportChatData';
import { useChatSupportNavigate } from './useChatSupportNavigate';
import { useCreateIntercomContainer } from './useCreateIntercomContainer';
import { useSupportUnreadMessagesCount } from './useSupportUnreadMessagesCount';

function openSupport(uid?: string) {
  const { wrapper: WithStand, ...server } = withStand();
  const router = { goToChatSupportScreen: vi.fn(), goToRootSupportScreen: vi.fn() };
  const { result } = renderHook(
    () => ({
      chat: useSupportChatData().data,
      unread: useSupportUnreadMessagesCount(),
      create: useCreateIntercomContainer().mutateAsync,
      open: useChatSupportNavigate(router),
      logOut: useLogout(clearIntercomChatData),
    }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <WithStand>
          <ChatSupportProvider uid={uid}>{children}</ChatSupportProvider>
        </WithStand>
      ),
    },
  );
  const question = { intercomOrderId: null, fromSection: 'side_menu', isChatStackable: true };
  return { ...server, router, result, openFrom: () => result.current.open(question) };
}

it('leads to the chat once the support has written, and leaves nothing of it to the next customer', async () => {
  const { result, router, openFrom } = openSupport('phone');
  await waitFor(() => expect(result.current.chat).toBeNull());
  openFrom();
  expect(router.goToRootSupportScreen).toHaveBeenCalledOnce();

  await act(() => result.current.create({}));
  await waitFor(() => expect(result.current.unread).toBe(1));
  expect(JSON.parse((await keyValue.get('support_chat_data'))!)).toEqual(result.current.chat);
  openFrom();
  expect(router.goToChatSupportScreen).toHaveBeenCalledOnce();

  await act(() => result.current.logOut());
  await waitFor(() => expect(result.current).toMatchObject({ chat: null, unread: undefined }));
  expect(await keyValue.get('support_chat_data')).toBeNull();
});

it('asks for no chat before the device has told its id', async () => {
  const { result, stand } = openSupport();
  await expect(result.current.create({})).rejects.toThrow('Empty uid');
  expect(stand.received.requests.map(({ operation }) => operation)).not.toContain('CreateIntercomContainer');
});

it('opens no chat that the device cannot keep', async () => {
  vi.spyOn(keyValue, 'set').mockRejectedValue(new Error('Full'));
  const { result } = openSupport('phone');
  await act(() => expect(result.current.create({})).rejects.toThrow('Full'));
  expect(result.current.chat).toBeNull();
});

it('keeps no chat of a customer who has signed out before it was opened', async () => {
  const { result, stand } = openSupport('phone');
  await setToken(stand.session()!);
  const answer = holdAnswers();
  const ended = expect(result.current.create({})).rejects.toThrow('signed out');
  const asked = () => stand.received.requests.map(({ operation }) => operation);
  await waitFor(() => expect(asked()).toContain('CreateIntercomContainer'));
  await act(() => result.current.logOut());
  answer();
  await ended;
  expect(await keyValue.get('support_chat_data')).toBeNull();
});

it.each(['', '{', '{"chatId":5}'])('takes a damaged record for none: %s', async (record) => {
  await keyValue.set('support_chat_data', record);
  const { result } = openSupport('phone');
  await waitFor(() => expect(result.current.chat).toBeNull());
});
