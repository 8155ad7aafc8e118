import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { usePlaceholder } from './usePlaceholder';

it('types examples while the field is empty, and begins each visit with a whole one', () => {
  vi.useFakeTimers();
  let shown = '';
  const { rerender, unmount } = renderHook(
    (searchTerm: string) =>
      usePlaceholder({
        searchTerm,
        onPlaceholderChanged: (text) => void (shown = text),
        disableAnimation: false,
      }),
    { initialProps: '' },
  );
  const after = (ms: number) => {
    act(() => void vi.advanceTimersByTime(ms));
    return shown;
  };
  expect(after(3999)).toBe('Массаж');
  expect(after(1)).toBe('');
  expect(after(400)).toBe('Уб');
  rerender('м');
  expect(after(10_000)).toBe('Уб');
  rerender('');
  expect(after(3999)).toBe('Уборка');
  expect(after(1)).toBe('');
  expect(after(200)).toBe('Н');
  unmount();
  expect(vi.getTimerCount()).toBe(0);
});
