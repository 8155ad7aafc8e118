import { expect, it } from 'vitest';
import { watchCards } from './watchCards';

it('reports a card each time it comes into sight, by either rule, and none too early', () => {
  const seen: string[] = [];
  const { start, viewabilityConfigCallbackPairs } = watchCards((id) => seen.push(id));
  const [half, filling] = viewabilityConfigCallbackPairs.map(
    ({ onViewableItemsChanged }) =>
      (...ids: string[]) =>
        onViewableItemsChanged({ viewableItems: ids.map((item) => ({ item })) }),
  );
  half!('1', '2');
  expect(seen).toEqual([]);
  start();
  expect(seen).toEqual(['1', '2']);
  filling!('long');
  half!('2');
  half!('2', 'long');
  filling!();
  half!('1', 'long');
  expect(seen).toEqual(['1', '2', 'long', '1']);
});
