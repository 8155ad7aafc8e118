import { expect, it } from 'vitest';
import { makeClock } from './clock';

it.each([
  ['runs by itself', undefined],
  ['stands', 1000],
])('does everything at its own time when it %s', async (_how, start) => {
  const clock = makeClock(start);
  const begin = clock.now();
  const done: [string, number][] = [];
  const act = (name: string) => () => done.push([name, 10 * Math.round((clock.now() - begin) / 10)]);
  clock.after(60_000, act('last'));
  clock.after(30_000, () => {
    act('first')();
    clock.after(10_000, act('second'));
  });
  clock.after(90_000, act('never'));
  clock.pass(60_000);
  expect(done).toEqual([
    ['first', 30_000],
    ['second', 40_000],
    ['last', 60_000],
  ]);
  clock.after(5, act('by itself'));
  if (start) expect(clock.now()).toBe(61_000);
  else await expect.poll(() => done).toHaveLength(4);
});
