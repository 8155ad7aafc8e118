import { EventEmitter } from 'node:events';
import type { Socket } from 'socket.io';
import { vi } from 'vitest';
import { rtp, SOCK_OPEN_EVENT } from '@core/network';
import { GqlStreams, type StreamAnswer } from '@core/socket/gqlStreams';
import { readToken } from '../stand/auth/sessions';
import { serveSubscriptions } from '../stand/socket';
import type { Stand } from '../stand/stand';
import { aContext } from '../stand/world';

/** Replaces the socket with the stand's live data. It is always open, and reconnects immediately after a cut. */
export function connectTo(stand: Stand): void {
  const { world } = stand;
  const sent = new EventEmitter();
  const heard = new EventEmitter().setMaxListeners(0);
  const streams = new GqlStreams({
    isOpened: () => true,
    emit: (event, ...message) => queueMicrotask(() => sent.emit(event, ...message)), // never responds synchronously
    onHandlerError: console.error,
  });
  const socket = {
    on: (event: string, listener: () => void) => sent.on(event, listener),
    emit: (event: string, answer: StreamAnswer) => streams.receive(event.slice('gql:'.length), answer),
  } as unknown as Socket;
  const { customer } = readToken(world, stand.session() ?? '');
  serveSubscriptions(stand, socket, aContext({ world, customer }));
  world.events.on('push', (event, payload, customerId) => {
    if (!customerId || customerId === customer?.id) heard.emit(event, payload);
  });
  world.events.on('cut', () => {
    sent.emit('disconnect');
    streams.forgetAll();
    heard.emit(SOCK_OPEN_EVENT, { again: true });
  });

  vi.spyOn(rtp, 'isOpened').mockReturnValue(true);
  vi.spyOn(rtp, 'on').mockImplementation((event, handler) => void heard.on(event, handler));
  vi.spyOn(rtp, 'off').mockImplementation((event, handler) => void heard.off(event, handler));
  vi.spyOn(rtp, 'gqlSubscribe').mockImplementation(async (query, variables) =>
    streams.observe(query, variables),
  );
}
