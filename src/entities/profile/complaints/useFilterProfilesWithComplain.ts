import { useEffect, useState } from 'react';
import { equalizeArrays } from '@core/hooks';
import { attempt } from '@core/logger';
import {
  addComplainAboutProfileListener,
  filterProfilesWithComplain,
  getProfileIdsWithComplain,
  removeComplainAboutProfileListener,
} from './complainedProfiles';

/** Caches the last result: the same list and IDs give the same result, whatever the getter. */
function makeFilter<Item>() {
  let inputs: unknown[] = [];
  let result: Item[] = [];
  return (list: Item[], ids: string[], getProfileId: (item: Item) => string): Item[] => {
    const newInputs = [list, ids];
    if (equalizeArrays(inputs, newInputs)) return result;
    inputs = newInputs;
    result = list.length > 0 ? filterProfilesWithComplain(list, ids, getProfileId) : list;
    return result;
  };
}

/** Removes specialists the customer has complained about. Later complaints apply immediately. */
export function useFilterProfilesWithComplain<Item>(
  list: Item[],
  getProfileId: (item: Item) => string,
): Item[] {
  const [ids, setIds] = useState<string[]>([]);
  const [filter] = useState(() => makeFilter<Item>());

  useEffect(() => {
    async function read() {
      const stored = await attempt(
        getProfileIdsWithComplain,
        { tags: ['@storage', '#profile'], event: { action: 'getProfileIdsWithComplain' } },
        'Failed to read complained profiles',
      );
      if (stored) setIds((held) => (equalizeArrays(held, stored) ? held : stored));
    }
    addComplainAboutProfileListener(read);
    void read();
    return () => removeComplainAboutProfileListener(read);
  }, []);

  return filter(list, ids, getProfileId);
}
