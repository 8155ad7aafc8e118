import { expect, it } from 'vitest';
import { makeEventTable } from './eventTable';

type Topics = { note: string; other: string };

function tableWithCalls() {
  const calls: string[] = [];
  return { calls, ...makeEventTable<Topics>() };
}

it('runs the handlers of a topic one after another, in the order of their keys', async () => {
  const { calls, subscribe, publish } = tableWithCalls();
  const slowly = (name: string) => async (payload: string) => {
    calls.push(`${name} begins with ${payload}`);
    await new Promise((resume) => setTimeout(resume, 1));
    calls.push(`${name} ends`);
  };
  subscribe('note', 'a', () => calls.push('replaced'));
  subscribe('note', 'b', slowly('b'));
  subscribe('note', 'skipped', slowly('skipped'));
  subscribe('note', 'a', slowly('a'));
  subscribe('other', 'a', slowly('other'));

  await publish('note', 'x', { except: ['skipped'] });
  expect(calls).toEqual(['a begins with x', 'a ends', 'b begins with x', 'b ends']);
});

it('follows subscriptions that change while it publishes, and stops at a failure', async () => {
  const { calls, subscribe, batchUnsubscribe, publish } = tableWithCalls();
  subscribe('note', 'first', () => {
    batchUnsubscribe({ note: new Set(['gone']), other: null });
    subscribe('note', 'added', () => {
      calls.push('added');
      throw new Error('broken');
    });
    subscribe('note', 'after the failure', () => calls.push('never'));
  });
  subscribe('note', 'gone', () => calls.push('never'));

  await expect(publish('note', 'x')).rejects.toThrow('broken');
  expect(calls).toEqual(['added']);
  await publish('other', 'nobody listens');
});
