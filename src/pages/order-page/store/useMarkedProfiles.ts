import { atom, type PrimitiveAtom, useAtomValue, useStore } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { equalizeArrays } from '@core/hooks';
import { useWritingProfiles as useProfiles } from '@entities/order';
import { updateAtom } from './atoms';
import { useOrderDataContext } from './context';
import { useSetProfile } from './setProfile';

type Ids = PrimitiveAtom<readonly string[]>;

/** Loads marked specialists that the store doesn't know yet, and lists those it does. */
function useMarkedProfiles(all: Ids, withProfile: Ids): void {
  const store = useStore();
  const { profiles } = useOrderDataContext();
  const setProfile = useSetProfile();
  const marked = useAtomValue(all);
  const [asked] = useState(() => atom<string[]>([]));
  const ids = useAtomValue(asked);
  const { data, isFetching, isError, refetch } = useProfiles({ ids }, { enabled: ids.length > 0 });

  useEffect(() => {
    for (const profile of data?.profiles ?? []) if (profile) setProfile(profile.id, profile);
    const known = marked.filter((id) => profiles.main.has(id));
    updateAtom({ atom: withProfile, data: known, equalize: equalizeArrays, store });
    // Specialists marked during a request are loaded after it.
    if (isFetching) return;
    const missing = marked.filter((id) => !known.includes(id));
    updateAtom({ atom: asked, data: missing, equalize: equalizeArrays, store });
  }, [asked, data, isFetching, marked, profiles, setProfile, store, withProfile]);

  // Without this, a failed request would never be repeated while the same specialists stay marked.
  const askAgain = useEffectEvent((goingOn: readonly string[]) => {
    const missing = goingOn.filter((id) => !profiles.main.has(id));
    if (isError && equalizeArrays(missing, ids)) void refetch();
  });
  useEffect(() => askAgain(marked), [marked]);
}

export function useViewingProfiles(): void {
  const { viewingAll, viewingWithProfile } = useOrderDataContext(({ lists }) => lists);
  useMarkedProfiles(viewingAll, viewingWithProfile);
}

export function useWritingProfiles(): void {
  const { writingAll, writingWithProfile } = useOrderDataContext(({ lists }) => lists);
  useMarkedProfiles(writingAll, writingWithProfile);
}
