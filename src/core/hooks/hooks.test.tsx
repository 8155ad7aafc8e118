import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  equalizeFields,
  useDebounce,
  useDebouncedCallback,
  useDeferredTrue,
  useInvokeOnce,
  useMount,
  usePersistCallback,
  usePrevious,
  useQueue,
  useSelect,
  useThrottledCallback,
  useTimeStampedName,
} from '.';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());
const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

describe('functions of one identity', () => {
  it('call the latest function, and return its result', () => {
    const { result, rerender } = renderHook((step: number) => usePersistCallback((x: number) => x * step), {
      initialProps: 2,
    });
    const first = result.current;
    rerender(3);
    expect(result.current).toBe(first);
    expect(first(5)).toBe(15);
  });

  it('are let through at once, and then once a window, also when the component renders in between', () => {
    const calls: string[] = [];
    const { result, rerender } = renderHook(
      (name: string) => useThrottledCallback((tap: number) => calls.push(name + tap), 300),
      { initialProps: 'a' },
    );
    result.current(1);
    rerender('b');
    pass(299);
    result.current(2);
    pass(1);
    result.current(3);
    expect(calls).toEqual(['a1', 'b3']);
  });

  it('wait for quiet, and are dropped with the component', () => {
    const call = vi.fn();
    const { result, unmount } = renderHook(() => useDebouncedCallback(call, 100));
    result.current('a');
    pass(99);
    result.current('b');
    pass(99);
    expect(call).not.toHaveBeenCalled();
    pass(1);
    expect(call.mock.calls).toEqual([['b']]);

    result.current('c');
    unmount();
    pass(1000);
    expect(call).toHaveBeenCalledTimes(1);
  });

  it('run once on mounting, once on leaving, and on the first call only', () => {
    const left = vi.fn();
    const mounted = vi.fn(() => left);
    const call = vi.fn();
    const { result, rerender, unmount } = renderHook(() => {
      useMount(mounted);
      return useInvokeOnce(call);
    });
    rerender();
    result.current();
    result.current();
    expect([mounted, left, call].map((each) => each.mock.calls.length)).toEqual([1, 0, 1]);
    unmount();
    expect(left).toHaveBeenCalledTimes(1);
  });
});

describe('values over time', () => {
  it('are debounced, and remembered for a render', () => {
    const { result, rerender } = renderHook((text: string) => [useDebounce(text, 300), usePrevious(text)], {
      initialProps: 'a',
    });
    expect(result.current).toEqual(['a', undefined]);
    rerender('ab');
    pass(200);
    rerender('abc');
    pass(299);
    expect(result.current).toEqual(['a', 'ab']);
    pass(1);
    expect(result.current[0]).toBe('abc');
  });

  it('turn true only for what lasts', () => {
    const { result, rerender } = renderHook(
      (props: { flag: boolean; skipDeferred: boolean }) => useDeferredTrue(props.flag, { ms: 300, ...props }),
      { initialProps: { flag: true, skipDeferred: false } },
    );
    pass(200);
    rerender({ flag: false, skipDeferred: false });
    rerender({ flag: true, skipDeferred: false });
    pass(299);
    expect(result.current).toBe(false);
    pass(1);
    expect(result.current).toBe(true);
    rerender({ flag: false, skipDeferred: false });
    expect(result.current).toBe(false);
    rerender({ flag: true, skipDeferred: true });
    expect(result.current).toBe(true);
  });
});

describe('useQueue', () => {
  const queueOf = (text: string, options?: Partial<Parameters<typeof useQueue<string>>[0]>) =>
    renderHook(
      (items: string) =>
        useQueue({
          items: items.split(''),
          compareFunc: (item) => item,
          interval: 500,
          ...options,
        }).queue.join(''),
      { initialProps: text },
    );

  it.each([
    ['one by one', {}, ['a', 'ab', 'abc', 'abcd', 'abcde', 'abcdef']],
    ['all at once', { skipInitial: true }, ['abcdef', 'abcdef']],
    ['in steps', { steps: [1, 3] }, ['a', 'abcd', 'abcdef']],
    ['not while it is off', { enabled: false }, ['', '']],
  ])('brings the first items %s', (_name, options, expected) => {
    const { result } = queueOf('abcdef', options);
    pass(0);
    const shown = expected.map(() => {
      const now = result.current;
      pass(500);
      return now;
    });
    expect(shown).toEqual(expected);
  });

  it('takes later items in the order of the list, and lets go of those that left it', () => {
    const { result, rerender } = queueOf('bc', { skipInitial: true });
    rerender('abd');
    expect(result.current).toBe('b');
    pass(500);
    expect(result.current).toBe('ab');
    pass(500);
    expect(result.current).toBe('abd');
  });
});

it('keeps the entries of a selection that did not change, and the list while its inputs do not', () => {
  type Row = { id: number; text: string; seen: number };
  const { result, rerender } = renderHook(
    ({ items, mark }: { items: Row[]; mark: string }) =>
      useSelect(
        {
          items,
          select: ({ id, text }) => ({ id, text: text + mark }),
          equalizer: equalizeFields(['text']),
          getKey: ({ id }) => id,
        },
        [mark],
      ),
    {
      initialProps: {
        items: [
          { id: 1, text: 'a', seen: 1 },
          { id: 2, text: 'b', seen: 1 },
        ],
        mark: '',
      },
    },
  );
  const [a, b] = result.current;
  const items = [
    { id: 2, text: 'b', seen: 2 },
    { id: 1, text: 'c', seen: 1 },
  ];
  rerender({ items, mark: '' });
  const list = result.current;
  expect(list).toEqual([
    { id: 2, text: 'b' },
    { id: 1, text: 'c' },
  ]);
  expect(list[0]).toBe(b);
  expect(list[1]).not.toBe(a);
  rerender({ items, mark: '' });
  expect(result.current).toBe(list);
  rerender({ items, mark: '!' });
  expect(result.current[0]?.text).toBe('b!');
});

it('names two components apart that mount in the same millisecond', () => {
  const names = [1, 2, 3].map(() => renderHook(() => useTimeStampedName('portal')).result.current);
  expect(new Set(names).size).toBe(3);
  expect(names.every((name) => name.startsWith('portal'))).toBe(true);
});

type Order = { status: string; seen: number; title?: { text: string } };
const order: Order = { status: 'new', seen: 1, title: { text: 'Кран' } };
it.each<[string, Order | null, boolean]>([
  ['that differs only elsewhere', { ...order, seen: 2, title: { text: 'Кран' } }, true],
  ['with another value', { ...order, status: 'closed' }, false],
  ['with another value deeper in it', { ...order, title: { text: 'Душ' } }, false],
  ['that is missing', null, false],
])('compares the chosen fields of a record and one %s', (_which, other, isEqual) => {
  const equalize = equalizeFields(['status', ({ title }: Order) => title?.text]);
  expect([equalize(order, other), equalize(other, order)]).toEqual([isEqual, isEqual]);
});
