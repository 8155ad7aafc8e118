import { atom, type PrimitiveAtom, useAtomValue, useStore } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { equalizeArrays } from '@core/hooks';
import { useWritingProfiles } from '@entities/order';
import { updateAtom } from './atoms';
import { useOrderDataContext } from './context';
import { useSetProfile } from './setProfile';

type Ids = PrimitiveAtom<readonly string[]>;

/** Fetches those of the marked specialists whom the store does not know, and lists everybody it knows. */
function useMarkedProfiles(all: Ids, withProfile: Ids): void {
  const store = useStore();
  const { profiles } = useOrderDataContext();
  const setProfile = useSetProfile();
  const marked = useAtomValue(all);
  const [asked] = useState(() => atom<string[]>([]));
  const ids = useAtomValue(asked);
  const { data, isFetching, isError, refetch } = useWritingProfiles({ ids }, { enabled: ids.length > 0 });

  useEffect(() => {
    for (const profile of data?.profiles ?? []) if (profile) setProfile(profile.id, profile);
    const known = marked.filter((id) => profiles.main.has(id));
    updateAtom({ atom: withProfile, data: known, equalize: equalizeArrays, store });
    // Whoever is marked while a request is on its way is asked for after it.
    if (isFetching) return;
    const missing = marked.filter((id) => !known.includes(id));
    updateAtom({ atom: asked, data: missing, equalize: equalizeArrays, store });
  }, [asked, data, isFetching, marked, profiles, setProfile, store, withProfile]);

  // After a failure nothing would be asked again while the same specialists go on.
  const askAgain = useEffectEvent((goingOn: readonly string[]) => {
    const missing = goingOn.filter((id) => !profiles.main.has(id));
    if (isError && equalizeArrays(missing, ids)) void refetch();
  });
  useEffect(() => askAgain(marked), [marked]);
}

export function useMarkedProfilesOfViewing(): void {
  const { viewingAll, viewingWithProfile } = useOrderDataContext(({ lists }) => lists);
  useMarkedProfiles(viewingAll, viewingWithProfile);
}

export function useMarkedProfilesOfWriting(): void {
  const { writingAll, writingWithProfile } = useOrderDataContext(({ lists }) => lists);
  useMarkedProfiles(writingAll, writingWithProfile);
}
