import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { ThemeProvider } from '@libs/uikit-rn';
import { keyValue } from '@platform/storage';
import { withStand } from '../../../../tests/withStand';
import { ChatActionTogglePinChat } from './ChatActionTogglePinChat';
import { usePinnedChats } from './usePinnedChats';

const stored = async () => ({
  pinned: await keyValue.get('PINNED_CHATS_FOR_ORDER_812'),
  unpinned: await keyValue.get('UNPINNED_CHATS_FOR_ORDER_812'),
});

/** Restarts the app, with only its stored data. */
async function openPins(initialChatId?: string, orderId = '812') {
  const { wrapper } = withStand();
  const { result, unmount } = renderHook(
    () => ({
      here: usePinnedChats({ orderId, initialChatId }),
      onAnotherScreen: usePinnedChats({ orderId }),
      ofAnotherOrder: usePinnedChats({ orderId: '640' }),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.here.isLoading).toBe(false));
  const toggle = (chatId: string, isPinned: boolean) =>
    result.current.here.toggleChat({ orderId, chatId, isPinned });
  return { result, toggle, close: unmount };
}

it('keeps pins over a restart, and loses none of several at once', async () => {
  const first = await openPins('a');
  await act(() => Promise.all(['b', 'c', 'a'].map((id) => first.toggle(id, true))));
  const { here, onAnotherScreen, ofAnotherOrder } = first.result.current;
  expect([here.pinnedChats, onAnotherScreen.pinnedChats, ofAnotherOrder.pinnedChats]).toEqual([
    ['a', 'b', 'c'],
    ['a', 'b', 'c'],
    [],
  ]);
  await act(() => first.toggle('a', false));
  first.close();

  const second = await openPins('a'); // the customer has unpinned it, so it stays unpinned
  expect(second.result.current.here.pinnedChats).toEqual(['b', 'c']);
  expect(await stored()).toEqual({ pinned: '["b","c"]', unpinned: '["a"]' });
  await act(() => Promise.all(['b', 'c'].map((id) => second.toggle(id, false))));
  expect(await stored()).toEqual({ pinned: null, unpinned: '["a","b","c"]' });
});

it('goes on without a storage that works', async () => {
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  await keyValue.set('PINNED_CHATS_FOR_ORDER_812', '{"a":');
  vi.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('full'));
  const { result, toggle } = await openPins();
  await act(() => toggle('b', true));
  expect(result.current.here.pinnedChats).toEqual(['b']);
  expect(new Set(logged.mock.calls.map(([, message]) => message))).toEqual(
    new Set(['Failed to load pinned chats', 'Failed to save pinned chats']),
  );
});

it('pins by a double tap in the menu, and tells the menu once', async () => {
  const { wrapper: Wrapper } = withStand();
  const onPress = vi.fn<(wasPinned: boolean) => void>();
  render(
    <ThemeProvider>
      <Wrapper>
        <ChatActionTogglePinChat orderId="812" chatId="a" onPress={onPress} />
      </Wrapper>
    </ThemeProvider>,
  );
  const row = screen.getByText('Закрепить чат в списке');
  fireEvent.click(row);
  fireEvent.click(row);
  await screen.findByText('Открепить чат в списке');
  await new Promise((resume) => setTimeout(resume, 200)); // the second tap would be handled by then
  expect(onPress).toHaveBeenCalledExactlyOnceWith(false);
  expect(await stored()).toEqual({ pinned: '["a"]', unpinned: null });
});
