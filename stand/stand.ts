// The stand without its network: a world, the faults to simulate, and everything it has received.
import type { ServerEvents } from '@contract/serverEvents';
import { issueToken } from './auth/sessions';
import { prettyPhone } from './client/customers';
import type { Fault, PendingFault } from './faults';
import { isWorldName, makeWorld, type WorldName } from './world';

/** An operation or another request from the app, with its original headers. */
export type ReceivedRequest = {
  method: string;
  path: string;
  headers: Record<string, string>;
  operation?: string;
  variables?: unknown;
  /** The names of the parts that contained files. */
  files?: string[];
};

const nothing = () => ({
  requests: [] as ReceivedRequest[],
  /** Entries of the client's log, in order. */
  logs: [] as Record<string, unknown>[],
  /** Analytics events, in order. */
  events: [] as Record<string, unknown>[],
  uploads: [] as { part: string; name: string; type: string; size: number }[],
  /** The subscriptions requested through the socket. */
  subscriptions: [] as { operation: string; variables?: unknown }[],
});

/** Changes how sessions behave. */
export type SessionRules = {
  /** How long a new token is valid, in milliseconds. */
  life?: number;
  renewable?: boolean;
  /** Expires all existing tokens. */
  expire?: boolean;
};

/** `announce` receives the codes that customers would get on their phones. */
type Options = {
  announce?: (text: string) => void;
  /** The time at which the clock stands still. By default, it follows the computer's time. */
  time?: number;
};

export function makeStand(name?: WorldName, { announce = () => {}, time }: Options = {}) {
  const open = (next = name) => {
    const world = makeWorld(next, time);
    world.events.on('code', (phone, code) => announce(`\n  Code for ${prettyPhone(phone)}: ${code}\n`));
    return world;
  };
  const stand = {
    world: open(),
    received: nothing(),
    faults: [] as PendingFault[],
    /**
     * Starts with new data, no faults, and nothing received. Closes all sockets, so that they reconnect to the new
     * world.
     */
    reset(next?: WorldName) {
      if (next && !isWorldName(next)) throw new Error(`Unknown world: ${String(next)}`);
      const { events } = stand.world;
      Object.assign(stand, { world: open(next), received: nothing(), faults: [] });
      events.emit('cut');
    },
    fault: (fault: Fault) => void stand.faults.push(fault),
    /** Sends a raw event to every socket. */
    push: <Event extends keyof ServerEvents>(event: Event, payload: ServerEvents[Event]) =>
      void stand.world.events.emit('push', event, payload),
    /** Breaks every socket's connection, as if the network was lost. */
    cut: () => void stand.world.events.emit('cut'),
    setSessions({ expire, ...rules }: SessionRules) {
      Object.assign(stand.world.sessions, rules);
      if (expire) stand.world.sessions.expiredUntil = Date.now();
    },
    /** A new token for the world's customer, if there is one. */
    session(): string | undefined {
      const [customer] = stand.world.customers;
      return customer && issueToken(stand.world, customer);
    },
  };
  return stand;
}

export type Stand = ReturnType<typeof makeStand>;
