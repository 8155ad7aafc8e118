import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import type { ChatClient } from '../api/chatClient';
import { ChatClientProvider } from '../api/contexts';
import { eventReporter } from '../events/eventReporter';
import { useRtpEvent } from './useRtpEvent';
import { useSubscription } from './useSubscription';

const on = { open: () => {}, close: () => {}, event: (_payload: unknown) => {} };
let finishOpening: (() => void)[] = [];
let isOpened = true;
const unsubscribe = vi.fn<() => void>();
const gqlSubscribe = vi.fn<() => Promise<unknown>>(
  () =>
    new Promise((resolve) => {
      finishOpening.push(() => resolve({ subscribe: () => ({ closed: false, unsubscribe }) }));
    }),
);
const chatClient = {
  gqlSubscribe,
  isOpened: () => isOpened,
  onSockOpen: (callback: () => void) => ((on.open = callback), () => {}),
  onSockClose: (callback: () => void) => ((on.close = callback), () => {}),
  on: (_name: string, handler: typeof on.event) => void (on.event = handler),
  off: () => {},
} as unknown as ChatClient;
const wrapper = ({ children }: { children: ReactNode }) => (
  <ChatClientProvider client={chatClient}>{children}</ChatClientProvider>
);
const settle = () => act(async () => finishOpening.splice(0).forEach((finish) => finish()));

afterEach(() => {
  eventReporter.reset();
  vi.clearAllMocks();
  isOpened = true;
});

it('ends a subscription that is still being opened when its reader goes away', async () => {
  const { rerender, unmount } = renderHook(({ id }) => useSubscription('document', { id }, () => {}), {
    wrapper,
    initialProps: { id: 1 },
  });
  rerender({ id: 1 });
  expect(gqlSubscribe).toHaveBeenCalledOnce();
  unmount();
  expect(unsubscribe).not.toHaveBeenCalled();
  await settle();
  expect(unsubscribe).toHaveBeenCalledOnce();
});

it('subscribes once whenever the socket opens, and tells that something may have been missed', async () => {
  isOpened = false;
  const onMissed = vi.fn<() => void>();
  renderHook(() => useSubscription('document', {}, () => {}, { onMissed }), { wrapper });
  expect(gqlSubscribe).not.toHaveBeenCalled();
  act(() => on.open());
  await settle();
  act(() => {
    on.close();
    on.open();
  });
  await settle();
  expect(gqlSubscribe).toHaveBeenCalledTimes(2);
  expect(unsubscribe).toHaveBeenCalledOnce();
  expect(onMissed).toHaveBeenCalledTimes(2);
});

it('reports an event that can not be handled, and goes on', () => {
  const report = vi.fn<(event: { type: string }) => void>();
  eventReporter.addListeners([report]);
  renderHook(() => useRtpEvent('MSG_CHAT_WAS_READ', ({ shownMessages }) => shownMessages.forEach(() => {})), {
    wrapper,
  });
  on.event(undefined);
  expect(report.mock.calls.map(([{ type }]) => type)).toEqual([
    'RTP_EVENT_ON',
    'RTP_EVENT_RECEIVED',
    'RTP_EVENT_ERROR',
  ]);
});
