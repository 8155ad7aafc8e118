import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { say } from '../../../../stand/chat/changeChat';
import { changeOrder } from '../../../../stand/order/changeOrder';
import { tell } from '../../../../stand/world';
import { withStand } from '../../../../tests/withStand';
import { AnimatedCounter } from './AnimatedCounter';
import { useMachinery } from './useMachinery';
import { useQueuedPrigs } from './useQueuedPrigs';

afterEach(() => vi.useRealTimers());
/** A timer may only start after the previous change has been rendered. */
async function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 100) await act(() => vi.advanceTimersByTimeAsync(100));
}

it('joins the specialists of an order with their chats, and with who views it now', async () => {
  const { world, wrapper } = withStand();
  const { result, rerender } = renderHook(
    ({ chatId }) =>
      useMachinery({ orderId: '812', replies: chatId ? [{ chatId, profile: { id: '1020' } }] : [] }),
    { wrapper, initialProps: { chatId: '' } },
  );
  const find = (id: string) => result.current.data.find(({ profileId }) => profileId === id);
  await waitFor(() => expect(result.current.data).toHaveLength(24));

  const [first] = world.orders[0]!.invitations;
  changeOrder(world, { id: '812', invitations: [{ ...first!, profileId: '1020', viewedAt: null }] });
  await waitFor(() => expect(find('1020')).toMatchObject({ status: 'sent', chatId: '' }));
  expect(result.current.data).toHaveLength(25);

  const { id: chatId } = say(world, world.orders[0]!, '1020', { text: 'Могу завтра' });
  rerender({ chatId });
  expect(find('1020')).toMatchObject({ chatId });
  await act(async () =>
    tell(world, '42', 'MSG_VIEWING_ORDER', { orderId: 812, extUserId: '1020', userType: 'PROFILE' }),
  );
  expect(find('1020')).toMatchObject({ status: 'viewing', statusText: 'изучает' });
});

it.each([
  { count: 7, queueMode: false, counters: [7, 7, 7], shown: [7, 7, 7], isQueueEnded: true },
  { count: 7, queueMode: true, counters: [0, 3, 7], shown: [0, 1, 7], isQueueEnded: true },
  { count: 2, queueMode: true, counters: [0, 0, 0], shown: [0, 0, 0], isQueueEnded: false },
])(
  'shows $count specialists, one after another: $queueMode',
  async ({ count, queueMode, counters, shown, isQueueEnded }) => {
    vi.useFakeTimers();
    const prigItems = Array.from({ length: count }, (_, index) => ({ profileId: `${index}` }));
    const { result } = renderHook(() => useQueuedPrigs({ prigItems, queueMode }));
    const seen = [result.current];
    await pass(300);
    seen.push(result.current);
    await pass(10_000);
    seen.push(result.current);
    expect(seen.map(({ counter }) => counter)).toEqual(counters);
    expect(seen.map(({ items }) => items.length)).toEqual(shown);
    expect(result.current.isQueueEnded).toBe(isQueueEnded);
  },
);

it('counts up one by one, and drops at once', async () => {
  vi.useFakeTimers();
  const draw = (value: number) => (
    <ThemeProvider>
      <AnimatedCounter value={value} withAnimation />
    </ThemeProvider>
  );
  const { rerender } = render(draw(0));
  rerender(draw(5));
  await pass(300);
  screen.getByText('3');
  await pass(300);
  screen.getByText('5');
  rerender(draw(2));
  await pass(100);
  screen.getByText('2');
});
