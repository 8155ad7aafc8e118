import { useEffect, useState } from 'react';
import { equalizeArrays } from '@core/hooks';
import { logger } from '@core/logger';
import {
  addComplainAboutProfileListener,
  filterProfilesWithComplain,
  getProfileIdsWithComplain,
  removeComplainAboutProfileListener,
} from './complainedProfiles';

/** Remembers its last run: the same list and ids give the same result, whatever the getter. */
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

/** The list without the specialists that the customer has complained about, also from the next complaint on. */
export function useFilterProfilesWithComplain<Item>(
  list: Item[],
  getProfileId: (item: Item) => string,
): Item[] {
  const [ids, setIds] = useState<string[]>([]);
  const [filter] = useState(() => makeFilter<Item>());

  useEffect(() => {
    async function read() {
      try {
        const stored = await getProfileIdsWithComplain();
        setIds((held) => (equalizeArrays(held, stored) ? held : stored));
      } catch (error) {
        logger.error(
          { error, tags: ['@storage', '#profile'], event: { action: 'getProfileIdsWithComplain' } },
          'Failed to read complained profiles',
        );
      }
    }
    addComplainAboutProfileListener(read);
    void read();
    return () => removeComplainAboutProfileListener(read);
  }, []);

  return filter(list, ids, getProfileId);
}
