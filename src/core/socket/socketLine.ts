import { io, type Socket } from 'socket.io-client';
import { growingPause } from '../waiting';

const longestWait = 15_000;

type LineOptions = {
  transports: ('websocket' | 'polling')[];
  /** Called for every connection attempt. */
  readAuth: () => Promise<Record<string, unknown>>;
  /** Resolves to false if the customer has to sign in again. */
  renewToken: () => Promise<boolean>;
};

export type SocketLine = { socket: Socket; close: () => void };

/** A socket that reconnects whenever the connection is lost, after increasing delays, until `close` is called. */
export function openLine(url: string, { transports, readAuth, renewToken }: LineOptions): SocketLine {
  const [, origin = url, path] = /^(\w+:\/\/[^/]+)(\/.*)?$/.exec(url) ?? [];
  const socket = io(origin, {
    path,
    transports,
    auth: (send) => void readAuth().then(send, () => send({})),
    forceNew: true,
    reconnectionDelay: 500,
    reconnectionDelayMax: longestWait,
  });
  let closed = false;
  let refusals = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const openAgain = () => {
    if (!closed) socket.connect();
  };
  // The library reconnects after a lost network, but not after the server has refused the connection.
  const openLater = () => {
    if (closed) return;
    timer = setTimeout(openAgain, growingPause(refusals, longestWait));
  };
  const onRefusal = async (reason: string) => {
    refusals += 1;
    // If there is no network for the renewal, the next refusal triggers another attempt.
    const renewed = reason === 'unauthorized' ? await renewToken().catch(() => undefined) : undefined;
    if (renewed === false) return;
    if (renewed && refusals === 1) openAgain();
    else openLater();
  };

  socket
    .on('connect', () => void (refusals = 0))
    .on('connect_error', ({ message }) => {
      if (!socket.active) void onRefusal(message);
    })
    .on('disconnect', (reason) => {
      if (reason === 'io server disconnect') openLater();
    });

  return {
    socket,
    close() {
      closed = true;
      clearTimeout(timer);
      socket.disconnect();
    },
  };
}
