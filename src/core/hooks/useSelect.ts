import { useState } from 'react';
import { equalizeArrays } from './equality';

type SelectOptions<Item, Selected> = {
  items: readonly Item[];
  select: (item: Item) => Selected;
  equalizer: (previous: Selected, next: Selected) => boolean;
  getKey: (item: Item) => PropertyKey;
};

/** Remembers its last result. */
function makeSelection<Item, Selected>() {
  let inputs: unknown[] = [];
  let entries = new Map<PropertyKey, Selected>();
  let list: Selected[] = [];

  return (
    { items, select, equalizer, getKey }: SelectOptions<Item, Selected>,
    dependencies: readonly unknown[],
  ): Selected[] => {
    const newInputs = [items, ...dependencies];
    if (equalizeArrays(inputs, newInputs)) return list;
    const newEntries = new Map<PropertyKey, Selected>();
    list = items.map((item) => {
      const key = getKey(item);
      const next = select(item);
      const previous = entries.get(key);
      const entry = previous !== undefined && equalizer(previous, next) ? previous : next;
      newEntries.set(key, entry);
      return entry;
    });
    inputs = newInputs;
    entries = newEntries;
    return list;
  };
}

/**
 * Applies `select` to every item. An entry remains the same object while `equalizer` considers it unchanged, and so
 * does the whole list while `items` and the dependencies are unchanged.
 */
export function useSelect<Item, Selected>(
  options: SelectOptions<Item, Selected>,
  dependencies: readonly unknown[] = [],
): Selected[] {
  const [selection] = useState(() => makeSelection<Item, Selected>());
  return selection(options, dependencies);
}
