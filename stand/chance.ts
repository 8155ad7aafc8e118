// Pseudo-random data, which is the same in every world.
type Words = (string | number)[];

/** A number from 0 up to 1, which is always the same for the same words. */
export function chance(...words: Words): number {
  const text = words.join();
  let mixed = 2166136261;
  for (let index = 0; index < text.length; index++)
    mixed = Math.imul(mixed ^ text.charCodeAt(index), 16777619);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 2246822507);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 3266489909);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

export const pick = <Item>(items: readonly Item[], ...words: Words): Item =>
  items[Math.floor(chance(...words) * items.length)]!;

/** Picks `count` of the items, keeping their order. */
export const pickSome = <Item>(items: readonly Item[], count: number, ...words: Words): Item[] =>
  items
    .map((item, index) => ({ item, index, place: chance(...words, index) }))
    .toSorted((one, other) => one.place - other.place)
    .slice(0, count)
    .toSorted((one, other) => one.index - other.index)
    .map(({ item }) => item);
