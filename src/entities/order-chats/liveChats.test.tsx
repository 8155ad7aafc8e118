import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { say } from '../../../stand/chat/changeChat';
import { unreadBy } from '../../../stand/chat/chats';
import { changeSpecialist } from '../../../stand/profile/changeSpecialist';
import { tell, type World } from '../../../stand/world';
import { withStand } from '../../../tests/withStand';
import type { Container } from './chatsQuery';
import { selectUnreadMessagesMap, useMessengerUnreadMessagesCount } from './unreadMessages';
import { useReplies } from './useMessengerChats';
import { useWritingReplies } from './useWritingReplies';
import { useWritingZayavkas } from './useWritingZayavkas';

afterEach(() => void vi.useRealTimers());

const subscriptions = { withActual: true };
const ofOrder = (relValue: string): Container => ({ relType: 'ORDER', relValue });

const useLiveChats = (orderId: string) => ({
  replies: useReplies(orderId).data,
  unread: useMessengerUnreadMessagesCount(ofOrder(orderId), {
    subscriptions,
    select: selectUnreadMessagesMap,
  }).data,
});

async function openChats() {
  const { stand, world, ...others } = withStand({ time: Date.parse('2026-03-14T10:00:00Z') });
  const { result } = renderHook(() => useLiveChats('812'), others);
  await waitFor(() => expect([result.current.replies, result.current.unread]).not.toContain(undefined));
  await expect.poll(() => stand.received.subscriptions).toHaveLength(2);
  return {
    ...others,
    stand,
    world,
    result,
    requests: (name: string) => stand.received.requests.filter(({ operation }) => operation === name).length,
  };
}

const chatsOf = ({ chats }: World) => chats.filter(({ relValue }) => relValue === '812');

/** What the screen must show, latest message first. */
const truthOf = (world: World) => ({
  replies: chatsOf(world)
    .map(({ id, messages }) => [id, messages.at(-1)!.id, messages.length])
    .toSorted(([, one], [, other]) => Number(other) - Number(one)),
  unread: Object.fromEntries(chatsOf(world).map((chat) => [chat.id, unreadBy('CLIENT', chat).length])),
});

it('is at the truth after 1,000 messages and 20 cuts, without a step back', async () => {
  const { stand, world, result, requests } = await openChats();
  const order = world.orders[0]!;
  const seen = new Map<string, number>();
  const shown = () => ({
    replies: result.current.replies!.map(({ chatId, lastMessageId, messageCountByType }) => {
      expect(Number(lastMessageId)).toBeGreaterThanOrEqual(seen.get(chatId) ?? 0);
      seen.set(chatId, Number(lastMessageId));
      return [chatId, lastMessageId, messageCountByType!.reduce((sum, count) => sum + count!.value!, 0)];
    }),
    unread: result.current.unread,
  });
  for (let cut = 1; cut <= 20; cut += 1) {
    for (let event = 0; event < 50; event += 1)
      await act(async () => {
        world.clock.pass(1000);
        const profileId = `${1001 + ((event * 7 + cut) % (4 + cut))}`; // each round adds a specialist
        say(world, order, profileId, { author: event % 5 === 0 ? 'CLIENT' : 'PROFILE', text: `№ ${event}` });
        if (event === 25) stand.cut();
      }).then(shown);
    await waitFor(() => expect(shown()).toEqual(truthOf(world)));
  }
  expect(result.current.replies).toHaveLength(24);
  expect(requests('MessengerChats')).toBe(21);
});

it('shows a message that came after the first answer, but before the server listened', async () => {
  const { stand, world, ...others } = withStand({
    faults: ['MessengerChats', 'MessengersChatsMessages'].map((subscription) => ({
      subscription,
      kind: 'slow',
      ms: 200,
    })),
  });
  const { result } = renderHook(() => useReplies('812').data, others);
  await waitFor(() => expect(result.current).toBeDefined());
  const { messages } = say(world, world.orders[0]!, '1001', { text: 'Когда приехать?' });
  await waitFor(() => expect(result.current![0]!.lastMessageId).toBe(messages.at(-1)!.id));
  expect(stand.received.requests).toHaveLength(2);
});

it('shows a first message that came while the counts were loading', async () => {
  const late = { operation: 'MessengerUnreadMessagesCount', kind: 'late', ms: 300 } as const;
  const { stand, world, ...others } = withStand({ faults: [late] });
  const { result } = renderHook(() => useLiveChats('812').unread, others);
  await expect.poll(() => stand.received.subscriptions).toHaveLength(2);
  await expect.poll(() => stand.received.requests).toHaveLength(2);
  say(world, world.orders[0]!, '1009', { text: 'Добрый день' });
  expect(result.current).toBeUndefined();
  await waitFor(() => expect(result.current).toMatchObject({ '8121009': 1 }));
});

it('knows who is online, and asks once for a chat that it does not know', async () => {
  const { world, result, requests } = await openChats();
  const [order, otherOrder] = world.orders;
  const isOnline = () =>
    result.current.replies?.find(({ profile }) => profile.id === '1001')?.profile.isOnline;
  const before = isOnline();
  await act(async () => changeSpecialist(world, { id: '1001', isOnline: !before }));
  await waitFor(() => expect(isOnline()).toBe(!before));

  await act(async () => void say(world, order!, '1009', { text: 'Добрый день' }));
  await waitFor(() => expect(result.current.unread).toMatchObject({ '8121009': 1 }));
  for (let count = 0; count < 3; count += 1)
    await act(async () => {
      say(world, otherOrder!, '1001', { text: 'О другом заказе' });
      await new Promise((resume) => setTimeout(resume, 20)); // long enough for separate requests, if there were any
    });
  expect(requests('MessengerUnreadMessagesCount')).toBe(3);
  expect(Object.keys(result.current.unread!)).toHaveLength(5);
  expect(requests('MessengerChats')).toBe(1);
});

it('shows who is typing until half a minute after they have stopped', async () => {
  const { world, wrapper } = withStand();
  const { result } = renderHook(() => useWritingZayavkas('812'), { wrapper });
  vi.useFakeTimers({ now: 0 });
  const type = (isWriting: boolean, fields?: object) =>
    act(() => {
      const event = { orderId: 812, extUserId: '1007', userType: 'PROFILE', isWriting, ...fields };
      tell(world, world.orders[0]!.customerId, 'MSG_IS_WRITING_TO_ZAYAVKA', event);
    });
  const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

  for (const fields of [{ orderId: 640 }, { userType: 'CLIENT' }, { extUserId: '' }]) type(true, fields);
  expect(result.current.size).toBe(0);
  type(true);
  pass(60_000);
  type(true);
  pass(5000);
  type(false);
  pass(29_000);
  expect([...result.current.values()]).toEqual([
    { profileId: '1007', isWriting: false, firstWritingTime: 0, lastWritingTime: 65_000 },
  ]);
  pass(1000);
  expect(result.current.size).toBe(0);
});

it('shows who writes a first reply, also after a request for them that failed', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { world, stand, wrapper } = withStand();
  const { result } = renderHook(() => useWritingReplies('812'), { wrapper });
  stand.fault({ operation: 'WritingProfiles', kind: 'status', status: 500 });
  const write = () =>
    act(async () => {
      const event = { orderId: 812, extUserId: '1007', userType: 'PROFILE', isWriting: true };
      tell(world, world.orders[0]!.customerId, 'MSG_IS_WRITING_TO_ZAYAVKA', event);
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
  await write();
  expect(result.current).toEqual([]);
  await write();
  await waitFor(() => expect(result.current).toMatchObject([{ profile: { id: '1007' }, isTyping: true }]));
});
