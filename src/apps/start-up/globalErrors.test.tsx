import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { spyOnToasts } from '../../../tests/toasts';
import { setupGlobalErrorHandler, setupUnhandledPromiseRejection } from './globalErrors';

const showToast = spyOnToasts();

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue(undefined);
  vi.spyOn(console, 'error').mockReturnValue(undefined); // the log's queue hasn't started
  setupGlobalErrorHandler();
  setupGlobalErrorHandler(); // replaces the first handler
  setupUnhandledPromiseRejection();
});
afterEach(() => void Object.assign(window, { onerror: null, onunhandledrejection: null }));

const logged = () => vi.mocked(console.warn).mock.calls.map(([message]) => message as string);

it('logs an error that nothing caught, and apologises', () => {
  window.onerror?.('Uncaught Error: broken', '', 0, 0, new Error('broken'));
  expect(console.warn).toHaveBeenCalledExactlyOnceWith('Got unhandled expection', {
    error: expect.stringContaining('"message":"broken"'),
    tags: ['@global'],
    event: { action: 'unhandledExpection' },
  });
  expect(showToast).toHaveBeenCalledExactlyOnceWith('Что-то пошло не так, повторите позже', {
    design: 'danger',
  });
});

it("is silent about a browser's notice, which stopped nothing", () => {
  window.onerror?.('ResizeObserver loop completed with undelivered notifications.');
  expect([logged(), showToast.mock.calls]).toEqual([[], []]);
});

it.each([
  [new Error('broken'), ['Got unhandled rejection']],
  [new TypeError('Network request failed'), []],
])('logs a promise that failed with "%s": %j', (reason, expected) => {
  window.onunhandledrejection?.({ reason } as PromiseRejectionEvent);
  expect([logged(), showToast.mock.calls]).toEqual([expected, []]);
});
