import { act, fireEvent, render, screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { PermissionError, type PermissionErrorState } from './PermissionError';
import { PermissionPopup } from './PermissionPopup';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());
const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

const systemBar = 48;
const Phone = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: systemBar, left: 0 }}>
    <ThemeProvider>{children}</ThemeProvider>
  </SafeAreaInsetsContext>
);

function renderPopup() {
  const onAllow = vi.fn();
  const onDismiss = vi.fn();
  const popup = (errorState: PermissionErrorState) => (
    <PermissionPopup errorState={errorState} onAllow={onAllow} onDismiss={onDismiss} />
  );
  const { rerender } = render(popup(PermissionError.none), { wrapper: Phone });
  return { onAllow, onDismiss, say: (errorState: PermissionErrorState) => rerender(popup(errorState)) };
}
/** In browsers, the modal disappears when its fade ends. Nothing fades here, so the test has to report the end. */
const endFading = () => document.querySelectorAll('div').forEach((each) => fireEvent.animationEnd(each));
const isShown = () => screen.queryByText('Разрешите доступ к галерее') !== null;

it('keeps its text while it slides out, and stays if it is opened again', () => {
  const { say } = renderPopup();
  expect(isShown()).toBe(false);
  say(PermissionError.gallery);
  expect(isShown()).toBe(true);

  say(PermissionError.none);
  pass(499);
  say(PermissionError.gallery);
  pass(1000);
  expect(isShown()).toBe(true);

  say(PermissionError.none);
  pass(499);
  endFading();
  expect(isShown()).toBe(true);
  pass(1);
  endFading();
  expect(isShown()).toBe(false);
});

it("leaves the system's bar free", () => {
  const { say } = renderPopup();
  say(PermissionError.gallery);
  const popup = screen.getByText('Позже').closest<HTMLElement>('[style*="bottom:"]');
  expect(popup?.style.bottom).toBe(`${systemBar + 8}px`);
});

it('reports which button was pressed', () => {
  const { onAllow, onDismiss, say } = renderPopup();
  say(PermissionError.camera);
  fireEvent.click(screen.getByText('Позже'));
  expect([onDismiss, onAllow].map((each) => each.mock.calls.length)).toEqual([1, 0]);
  fireEvent.click(screen.getByText('Разрешить'));
  expect([onDismiss, onAllow].map((each) => each.mock.calls.length)).toEqual([1, 1]);
});
