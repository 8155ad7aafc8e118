import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GqlStreams } from './gqlStreams';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('begins a refused subscription again after growing pauses, until nobody needs it', () => {
  vi.spyOn(Math, 'random').mockReturnValue(1);
  const asked: string[] = [];
  const told: unknown[] = [];
  const streams = new GqlStreams({
    isOpened: () => true,
    emit: (event, payload) => {
      if (event === 'gql:subscribe') asked.push((payload as { id: string }).id);
    },
    onHandlerError: console.error,
  });
  const subscription = streams.observe('subscription Order', {}).subscribe(
    (message) => told.push(message),
    () => told.push('refused'),
    () => told.push('complete'),
    () => told.push('again'),
  );
  const refuse = () => {
    const id = asked.at(-1)!;
    streams.receive(id, { errors: [{ message: 'No' }] });
    streams.receive(id, { done: true }); // part of the refusal
  };
  const isAskedAgainAfter = (ms: number) => {
    const before = asked.length;
    vi.advanceTimersByTime(ms - 1);
    expect(asked).toHaveLength(before);
    vi.advanceTimersByTime(1);
    expect(asked).toHaveLength(before + 1);
  };
  for (const pause of [1000, 2000, 4000]) {
    refuse();
    isAskedAgainAfter(pause);
  }
  streams.receive(asked.at(-1)!, { errors: [{ message: 'One message failed' }], data: null });
  streams.receive(asked.at(-1)!, { data: 'news' });
  const threeRefusals = Array.from({ length: 3 }, () => ['refused', 'again']).flat();
  expect(told).toEqual([...threeRefusals, 'refused', { data: 'news' }]);

  refuse();
  isAskedAgainAfter(1000);
  refuse();
  subscription.unsubscribe();
  vi.advanceTimersByTime(60_000);
  expect(asked).toHaveLength(5);
});
