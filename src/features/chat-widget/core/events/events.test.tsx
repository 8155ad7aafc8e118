import { renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { CHAT_EVENTS, type ChatEvent, type ChatEventLevel } from './chatEvents';
import { createDebugLogger } from './createDebugLogger';
import { eventReporter } from './eventReporter';
import { useEventReporter } from './useEventReporter';
import { useFetcherLog } from './useFetcherLog';

afterEach(eventReporter.reset);

const event: ChatEvent = { type: CHAT_EVENTS.RTP_EVENT_ON, level: 'DEBUG', details: { where: 'list' } };

it('tells each listener once, also when one before it fails, and only while it is mounted', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const broken = () => {
    throw new Error('no toast');
  };
  const listener = vi.fn();
  const both = [broken, listener];
  const chat = renderHook(() => useEventReporter(both));
  const other = renderHook(() => useEventReporter(listener));

  chat.result.current(event);
  expect(listener.mock.calls).toEqual([[event]]);
  chat.unmount();
  other.unmount();
  eventReporter.report(event);
  expect(listener).toHaveBeenCalledTimes(1);
});

it('reports how a request goes, and lets its failure through', async () => {
  const events: ChatEvent[] = [];
  eventReporter.addListeners([(each) => events.push(each)]);
  const keys = ['MESSAGES_LOADING', 'MESSAGES_LOADING_SUCCESS', 'MESSAGES_LOADING_ERROR'] as const;
  const error = new Error('offline');
  const fetcher = vi.fn().mockRejectedValueOnce(error).mockResolvedValue('page');
  const options = { trackRefetches: true, includeResponse: true };
  const { result } = renderHook(() => useFetcherLog(fetcher, keys, options));

  await expect(result.current(7)).rejects.toBe(error);
  await expect(result.current(8)).resolves.toBe('page');
  expect(events).toEqual([
    { type: 'MESSAGES_LOADING', level: 'INFO', details: { vars: 7, isRefetching: false } },
    { type: 'MESSAGES_LOADING_ERROR', level: 'ERROR', details: { vars: 7, isRefetching: false, error } },
    { type: 'MESSAGES_LOADING', level: 'INFO', details: { vars: 8, isRefetching: true } },
    {
      type: 'MESSAGES_LOADING_SUCCESS',
      level: 'INFO',
      details: { vars: 8, isRefetching: true, response: 'page' },
    },
  ]);
});

it.each<[ChatEventLevel, string[]]>([
  ['VERBOSE', ['VERBOSElist\n', 'DEBUGRTP_EVENT_ON', 'INFO RTP_EVENT_ON']],
  ['DEBUG', ['DEBUGRTP_EVENT_ON', 'INFO RTP_EVENT_ON']],
  ['ERROR', ['INFO RTP_EVENT_ON']],
])('prints for the level %s', (level, expected) => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const print = createDebugLogger(level);
  for (const each of ['VERBOSE', 'DEBUG', 'INFO', 'WARN', 'FATAL'] as const) print({ ...event, level: each });
  expect(log.mock.calls.map(([line]) => line)).toEqual(expected.map((line) => `[CHAT] ${line}`));
  expect(warn.mock.calls.map(([line]) => line)).toEqual([
    '[CHAT] WARN RTP_EVENT_ON',
    '[CHAT] FATALRTP_EVENT_ON',
  ]);
});
