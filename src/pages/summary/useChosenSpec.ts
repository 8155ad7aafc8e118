import { useMemo } from 'react';
import { selectSimpleProfile, useSimpleProfileQuery } from '@entities/profile';
import type { ChosenSpec } from '@entities/profile';

/** Milliseconds. */
const profileLife = 5 * 60 * 60 * 1000;

type Options = {
  chosenSpecFromRoute?: ChosenSpec | null;
  /** The specialist's ID from the server. */
  profileIdFromBack?: string;
};

/** The specialist the order is for. */
export function useChosenSpec({ chosenSpecFromRoute, profileIdFromBack }: Options): ChosenSpec | undefined {
  const id = profileIdFromBack || chosenSpecFromRoute?.id || '';
  const known = chosenSpecFromRoute?.name ? chosenSpecFromRoute : undefined;
  const { data: profile } = useSimpleProfileQuery(
    { profileId: id },
    {
      enabled: id !== '' && !known,
      staleTime: profileLife,
      gcTime: profileLife,
      select: selectSimpleProfile,
      notifyOnChangeProps: ['data'],
    },
  );
  return useMemo(() => {
    if (!id) return undefined;
    return known ?? { id, name: profile?.name ?? '', avatarUrl: profile?.avatar ?? '' };
  }, [id, known, profile]);
}
