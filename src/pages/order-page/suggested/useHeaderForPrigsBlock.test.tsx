import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useHeaderForPrigsBlock } from './useHeaderForPrigsBlock';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const told = ['', 'Отбираем', 'Сверяемся', 'Пересчитываем'];
const searching = 'Пересчитываем';
const found = 'Дождитесь';
const order = { isBlockVisible: true, withAnimation: true, isFetched: true, canShowFinalStatus: true };

/** The first word of the description now, and after each of the next five seconds. */
function listen(
  changes: [afterSeconds: number, facts: Partial<typeof order>][],
  start: Partial<typeof order>,
) {
  const { result, rerender } = renderHook(useHeaderForPrigsBlock, { initialProps: { ...order, ...start } });
  const said = () => result.current.statusDescription.split(' ')[0];
  const heard = [said()];
  for (let second = 0; second < 5; second += 1) {
    for (const [after, facts] of changes) if (after === second) rerender({ ...order, ...start, ...facts });
    act(() => void vi.advanceTimersByTime(1000));
    heard.push(said());
  }
  return { heard, header: result.current };
}

it.each([
  ['of a new order', {}, [], [...told, found, found]],
  ['with too few specialists', { canShowFinalStatus: false }, [], [...told, searching, searching]],
  [
    'with specialists who come late',
    { canShowFinalStatus: false },
    [[1, { canShowFinalStatus: true }]],
    [...told, searching, searching],
  ],
  ['of an order that is fetched late', { isFetched: false }, [[2, { isFetched: true }]], ['', '', ...told]],
  ['that is broken off', {}, [[2, { withAnimation: false }]], [...told.slice(0, 3), found, found, found]],
  [
    'of an order that is not new',
    { withAnimation: false, canShowFinalStatus: false },
    [[1, { canShowFinalStatus: true }]],
    [searching, searching, found, found, found, found],
  ],
] as [string, Partial<typeof order>, [number, Partial<typeof order>][], string[]][])(
  'tells the search %s',
  (_which, start, changes, expected) => {
    expect(listen(changes, start).heard).toEqual(expected);
  },
);

it('shows the specialists only once it has found them', () => {
  expect(listen([], {}).header).toMatchObject({ titleWithDots: false, itemsVisible: true });
  expect(listen([], { canShowFinalStatus: false }).header).toMatchObject({
    title: 'Работаем над заказом',
    titleWithDots: true,
    itemsVisible: false,
  });
});
