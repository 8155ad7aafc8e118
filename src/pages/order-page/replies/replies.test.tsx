import { act, render, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { keyValue } from '@platform/storage';
import { tell } from '../../../../stand/world';
import { withStand } from '../../../../tests/withStand';
import { AvatarList } from '../block/AvatarList';
import { repliesMinHeight } from './repliesHeight';
import { getMergedReplies, selectOrderUnreadMessagesCount } from './repliesModel';
import { selectOrderRepliesStatus } from './repliesStatus';
import { useAllReplies } from './useAllReplies';
import { useReadableStatus } from './useReadableStatus';

const waiting = 'Ждём предложений';

it.each([
  ['Заказ не уточнен', {}, { orderStatus: Number.NaN, orderIsPublished: true, isChosenScenario: true }],
  ['Заказ не уточнен', {}, { orderStatus: 0, hasRepliesWithMessageFromSpec: true }],
  ['Ждём специалиста', { withDots: true }, { isChosenScenario: true }],
  ['Ждём специалиста', { withDots: true }, { isChosenScenario: true, orderIsPublished: true }],
  [waiting, { withDots: true }, { orderIsPublished: true }],
  ['Заказ скрыт', {}, { orderIsPublished: false }],
  ['Предложения', {}, { hasRepliesWithMessageFromSpec: true }],
  ['Предложения', {}, { orderStatus: 15 }],
  ['Заказ отменён', {}, { orderStatus: 90, hasRepliesWithMessageFromSpec: true }],
])('says "%s" %j of an order with %j', (statusText, dots, state) => {
  const order = { orderStatus: 10, hasRepliesWithMessageFromSpec: false, ...state };
  expect(selectOrderRepliesStatus(order)).toEqual({ statusText, ...dots });
});

describe('the line above the replies', () => {
  beforeEach(() => void vi.useFakeTimers());
  const lineAfter = (steps: [ms: number, statusText: string][]) => {
    const { result, rerender } = renderHook(useReadableStatus, { initialProps: waiting });
    return steps.map(([ms, statusText]) => {
      act(() => void vi.advanceTimersByTime(ms));
      const before = result.current;
      rerender(statusText);
      return [before, result.current];
    });
  };

  it.each<[string, [number, string][], [string, string][]]>([
    [
      'waits for three seconds, then tells the latest',
      [
        [1000, 'Заказ скрыт'],
        [1500, 'Предложения'],
        [499, 'Предложения'],
        [1, 'Предложения'],
      ],
      [
        [waiting, waiting],
        [waiting, waiting],
        [waiting, waiting],
        ['Предложения', 'Предложения'],
      ],
    ],
    [
      'tells at once what has waited long enough, and waits anew',
      [
        [3000, 'Предложения'],
        [10, 'Заказ скрыт'],
        [10, waiting],
        [10, 'Предложения'],
      ],
      [
        [waiting, 'Предложения'],
        ['Предложения', 'Заказ скрыт'],
        ['Заказ скрыт', waiting],
        [waiting, waiting],
      ],
    ],
  ])('%s', (_how, steps, lines) => expect(lineAfter(steps)).toEqual(lines));
});

it.each([
  ['underSelectedSpecialist', {}, 1],
  ['fullScreen', {}, 584],
  ['fullScreenExceptPlaceForPrigsTitle', {}, 392], // three cards
  ['fullScreenExceptPlaceForPrigsTitle', { container: 1000 }, 556], // everything except the title
  ['fullScreenExceptPlaceForPrigsTitle', { container: 0 }, 0], // not measured yet
] as const)('replies that take %s with %j are %d high', (place, measured, height) => {
  const heights = { container: 800, containerWithoutHeader: 520, mainTitle: 80, prigsTitle: 28, ...measured };
  expect(repliesMinHeight(place, heights)).toBe(height);
});

it.each([
  [12, 12, '+ 4'],
  [8, 150, '100 +'],
  [3, 3, ''],
  [3, 2, ''], // the customer wrote, but got no reply
])('of %d faces for %d people the rest is told as "%s"', (faces, count, rest) => {
  const avatars = Array.from({ length: faces }, () => 'https://pictures.example/1.jpg');
  const { container } = render(<AvatarList maxCount={8} count={count} avatars={avatars} />, {
    wrapper: ThemeProvider,
  });
  expect(container.textContent).toBe(rest);
});

it('lists everybody once: with their reply, or else as somebody who writes', () => {
  const reply = (id: string, lastMessageId?: string) => ({ profile: { id }, lastMessageId });
  const merged = getMergedReplies(
    [reply('1', 'a'), reply('2'), reply('3', 'b')],
    [reply('3'), reply('2'), reply('4')],
  );
  expect(merged).toEqual([reply('1', 'a'), reply('3', 'b'), reply('2'), reply('4')]);
});

it('has all replies to an order, with the pins and what is unread', async () => {
  await keyValue.clear();
  const { wrapper, world } = withStand();
  const { result } = renderHook(() => useAllReplies({ orderId: '812', chosenProfileId: '1004' }), {
    wrapper,
  });
  const ids = () => result.current.data.map(({ profile }) => profile.id);
  await waitFor(() => expect(ids()).toEqual(['1004', '1001', '1002', '1003']));
  expect(result.current.isFetched).toBe(true);
  const unread = (profileId?: string) => selectOrderUnreadMessagesCount(result.current.data, profileId);
  await waitFor(() => expect([unread(), unread('1001'), unread('1005')]).toEqual([3, 2, 0]));
  const event = { orderId: 812, extUserId: '1005', userType: 'PROFILE', isWriting: true };
  act(() => tell(world, '42', 'MSG_IS_WRITING_TO_ZAYAVKA', event));
  await waitFor(() => expect(ids()).toEqual(['1004', '1005', '1001', '1002', '1003']));
});
