import { act, render, renderHook, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { ContextMenuModal } from './ContextMenuModal';
import { getCardPlace, getCardTop } from './geometry';
import { useControllableState } from './useControllableState';

it.each([
  ['closed', 0, { side: -50, top: 80, scale: 0.3, opacity: 0 }],
  ['open', 1, { side: 8, top: 100, scale: 1, opacity: 1 }],
])('places the card when it is %s', (_state, progress, place) => {
  expect(getCardPlace({ progress, size: { width: 200, height: 80 }, positionY: 100 })).toEqual(place);
});

it.each([
  ['right below its toggle', 100, 100],
  ['higher where it would reach beyond the screen', 750, 712],
])('the card opens %s', (_where, bottom, top) => {
  expect(getCardTop({ bottom, cardHeight: 80, screenBottom: 800 })).toBe(top);
});

it.each([
  ['keeps the state itself', undefined, true],
  ['leaves the state to a caller that gives a value', false, false],
])('%s, and reports every change', (_who, value, after) => {
  const onChange = vi.fn();
  const { result } = renderHook(() => useControllableState({ value, defaultValue: false, onChange }));
  act(() => result.current[1](false));
  expect(onChange).not.toHaveBeenCalled();
  act(() => result.current[1]((isOpen) => !isOpen));
  expect(onChange).toHaveBeenCalledExactlyOnceWith(true);
  expect(result.current[0]).toBe(after);
});

it('also opens without a press if the caller says so', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ThemeProvider>
        <ContextMenuModal isOpenExternal options={<Text>Удалить чат</Text>} />
      </ThemeProvider>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByRole('dialog').textContent).toContain('Удалить чат');
});
