import { describe, expect, it } from 'vitest';
import {
  calculateOrderCreateStatus,
  notYetPublished,
  type PublishEvent,
  publishingAfter,
  serverError,
} from './publishSteps';
import { type Shown, shownAfter, type ShownEvent, waitsUntil } from './shownStatus';

describe('the publishing of an order', () => {
  const pressed: PublishEvent = { type: 'pressed' };
  const created: PublishEvent = { type: 'created', orderId: '812' };
  const createdForChosenSpec: PublishEvent = { type: 'createdForChosenSpec', orderId: '812' };
  const publicationSeen: PublishEvent = { type: 'publicationSeen' };
  const failed: PublishEvent = { type: 'failed', failure: serverError() };

  it.each<[string, [PublishEvent, string][]]>([
    [
      'waits until specialists see it',
      [
        [pressed, 'loading'],
        [created, 'loading'],
        [publicationSeen, 'success'],
      ],
    ],
    [
      'needs no publication for a chosen specialist',
      [
        [pressed, 'loading'],
        [createdForChosenSpec, 'success'],
      ],
    ],
    [
      'stays failed',
      [
        [pressed, 'loading'],
        [failed, 'error'],
        [pressed, 'error'],
        [created, 'error'],
      ],
    ],
    [
      'is told of its publication once',
      [
        [pressed, 'loading'],
        [created, 'loading'],
        [publicationSeen, 'success'],
        [publicationSeen, 'success'],
      ],
    ],
    [
      'hears of nothing before the press',
      [
        [publicationSeen, 'idle'],
        [failed, 'idle'],
        [created, 'idle'],
      ],
    ],
  ])('%s', (_name, events) => {
    let now = notYetPublished;
    for (const [event, status] of events) {
      now = publishingAfter(now, event);
      expect(calculateOrderCreateStatus(now)).toBe(status);
    }
  });

  it('begins with one press, whatever the customer does afterwards', () => {
    for (const events of [[], [created], [created, publicationSeen], [createdForChosenSpec], [failed]]) {
      const now = [pressed, ...events].reduce(publishingAfter, notYetPublished);
      expect(publishingAfter(now, pressed)).toBe(now);
    }
  });
});

describe('the status that the curtain shows', () => {
  const is = (status: 'loading' | 'success' | 'error') => ({ type: 'statusChanged', status }) as const;
  const pulled = { type: 'pulled' } as const;
  type Timeless = typeof pulled | ReturnType<typeof is>;

  /** Plays the events, and records when each new status appeared. */
  function film(events: [at: number, event: Timeless][]) {
    const shown: [number, string][] = [];
    let now: Shown = { status: 'idle', movingSince: 0 };
    const tell = (event: ShownEvent) => {
      const { status } = now;
      now = shownAfter(now, event);
      if (now.status !== status) shown.push([event.at, now.status]);
    };
    const waitUntil = (at: number) => {
      const end = waitsUntil(now);
      if (now.waiting && end <= at) tell({ type: 'waited', at: end });
    };
    for (const [at, event] of events) {
      waitUntil(at);
      tell({ ...event, at });
    }
    waitUntil(Infinity);
    return shown;
  }

  it.each<[string, [number, Timeless][], [number, string][]]>([
    [
      'keeps an early outcome back',
      [
        [10, is('loading')],
        [300, is('error')],
      ],
      [
        [10, 'loading'],
        [2010, 'error'],
      ],
    ],
    [
      'shows the latest of two',
      [
        [10, is('loading')],
        [100, is('success')],
        [400, is('error')],
      ],
      [
        [10, 'loading'],
        [2010, 'error'],
      ],
    ],
    [
      'shows what comes after the move at once',
      [
        [10, is('loading')],
        [510, is('error')],
      ],
      [
        [10, 'loading'],
        [510, 'error'],
      ],
    ],
    [
      'forgets what has waited when something newer shows',
      [
        [10, is('loading')],
        [100, is('success')],
        [900, is('error')],
      ],
      [
        [10, 'loading'],
        [900, 'error'],
      ],
    ],
    [
      'holds nothing back after a pull',
      [
        [10, pulled],
        [400, is('loading')],
        [450, is('error')],
      ],
      [
        [10, 'loading'],
        [450, 'error'],
      ],
    ],
    ['takes a tap in the first moment', [[0, is('loading')]], [[0, 'loading']]],
  ])('%s', (_name, events, shown) => expect(film(events)).toEqual(shown));
});
