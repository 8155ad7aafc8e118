import { act, fireEvent, render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { ActionToastWithCancel } from './ActionToastWithCancel';
import { hideToast, showToast, type ToastOptions } from './toastApi';
import { ToastController } from './ToastController';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());
const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
const show = (...toast: Parameters<typeof showToast>) => act(() => showToast(...toast));
const shown = () => screen.queryByTestId('Toast')?.textContent;
const statusBar = 47;
const renderHost = () =>
  render(
    <SafeAreaInsetsContext value={{ top: statusBar, right: 0, bottom: 0, left: 0 }}>
      <ThemeProvider>
        <ToastController />
      </ThemeProvider>
    </SafeAreaInsetsContext>,
    { wrapper: GestureHandlerRootView },
  );

it('drops a toast that comes before its host', () => {
  showToast('Early');
  renderHost();
  expect(shown()).toBeUndefined();
});

it.each<[string, ToastOptions, number]>([
  ['its whole time', {}, 4000],
  ['its own time', { duration: 5000 }, 6000],
])('gives a toast that replaces another after a second %s', (_name, options, hidesAt) => {
  renderHost();
  show('First');
  pass(1000);
  const banner = screen.getByTestId('Toast');
  show('Second', options);
  expect(shown()).toBe('Second');
  expect(screen.getByTestId('Toast')).toBe(banner); // so it doesn't slide in again
  pass(hidesAt - 1000);
  pass(399);
  expect(shown()).toBe('Second');
  pass(1);
  expect(shown()).toBeUndefined();
});

it('brings back a toast that is leaving, and keeps a permanent one', () => {
  renderHost();
  show('Leaving');
  act(hideToast);
  pass(200);
  show('Back', { permanent: true });
  pass(60_000);
  expect(shown()).toBe('Back');
  act(hideToast);
  pass(399);
  act(hideToast); // calling it again doesn't extend the time
  pass(1);
  expect(shown()).toBeUndefined();
});

it('shows a toast that comes just before the one that is leaving has gone', () => {
  renderHost();
  show('Leaving');
  act(hideToast);
  pass(399);
  act(() => {
    showToast('Next');
    vi.advanceTimersByTime(1); // before anything is drawn
  });
  expect(shown()).toBe('Next');
});

it('keeps touches from the screens below until it has gone', () => {
  renderHost();
  render(<TextInput autoFocus />);
  show('Wait', { withBlocking: true });
  expect(document.activeElement).toBe(document.body); // which means that the keyboard has closed
  pass(3000);
  pass(399);
  expect(screen.queryByTestId('ToastBlocking')).toBeTruthy();
  pass(1);
  expect(screen.queryByTestId('ToastBlocking')).toBeNull();
});

it('keeps its text below the status bar', () => {
  renderHost();
  show('Город изменён');
  const { paddingTop } = getComputedStyle(screen.getByTestId('Toast'));
  expect(parseFloat(paddingTop)).toBeGreaterThan(statusBar);
});

it('undoes an action, and hides', () => {
  renderHost();
  const cancel = vi.fn();
  show(<ActionToastWithCancel cancel={cancel}>Город изменён</ActionToastWithCancel>);
  fireEvent.click(screen.getByText('Отменить'));
  expect(cancel).toHaveBeenCalledTimes(1);
  pass(400);
  expect(shown()).toBeUndefined();
});

it('shows what an undone action has to say', () => {
  renderHost();
  const cancel = () => showToast('Не удалось');
  show(<ActionToastWithCancel cancel={cancel}>Город изменён</ActionToastWithCancel>);
  fireEvent.click(screen.getByText('Отменить'));
  pass(400);
  expect(shown()).toBe('Не удалось');
});
