// The stand without its network: a world, what goes wrong in it, and what it has received.
import type { ServerEvents } from '@contract/serverEvents';
import { issueToken } from './auth/sessions';
import { prettyPhone } from './client/customers';
import type { Fault, PendingFault } from './faults';
import { isWorldName, makeWorld, type WorldName } from './world';

/** An operation or another request of the app, with the headers as they came. */
export type ReceivedRequest = {
  method: string;
  path: string;
  headers: Record<string, string>;
  operation?: string;
  variables?: unknown;
  /** Names of the parts that were files. */
  files?: string[];
};

const nothing = () => ({
  requests: [] as ReceivedRequest[],
  /** Entries of the client's log, one after another. */
  logs: [] as Record<string, unknown>[],
  /** Events of the analytics, one after another. */
  events: [] as Record<string, unknown>[],
  uploads: [] as { part: string; name: string; type: string; size: number }[],
  /** What clients asked of the socket. */
  subscriptions: [] as { operation: string; variables?: unknown }[],
});

/** How sessions behave from now on. */
export type SessionRules = {
  /** How long a new token is good, in milliseconds. */
  life?: number;
  renewable?: boolean;
  /** Makes every token expire that was issued before. */
  expire?: boolean;
};

/** `announce` is told what customers would get on their phones. */
type Options = {
  announce?: (text: string) => void;
  /** Where the clock stands; otherwise it shows the machine's time. */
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
    /** A new world, nothing received, nothing going wrong. Sockets are cut, so that they join the new world. */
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
    /** Breaks every socket's connection, as a lost network does. */
    cut: () => void stand.world.events.emit('cut'),
    setSessions({ expire, ...rules }: SessionRules) {
      Object.assign(stand.world.sessions, rules);
      if (expire) stand.world.sessions.expiredUntil = Date.now();
    },
    /** A fresh token of the world's customer, if it has one. */
    session(): string | undefined {
      const [customer] = stand.world.customers;
      return customer && issueToken(stand.world, customer);
    },
  };
  return stand;
}

export type Stand = ReturnType<typeof makeStand>;
