import { useMemo } from 'react';
import { useProfilesServices } from '@entities/profile';
import type { SuggestionRow } from './suggestions';

/** A specialist's services, as rows of the list. */
export function useProfileServicesSuggests(profileId?: string) {
  const { data, isFetching, errorUpdateCount, refetch } = useProfilesServices(profileId);
  const rows = useMemo(
    () =>
      (data ?? []).map(({ _id, name, project }): SuggestionRow => ({
        text: name ?? '',
        whiteModeSuggest: false,
        entity: { id: _id ?? '', kind: 'service', project: project?._id ? [project._id] : [] },
      })),
    [data],
  );
  return {
    data: rows,
    isFetching,
    /** Stays true until a retry has succeeded. */
    hasFailed: !data && errorUpdateCount > 0,
    retry: () => void refetch(),
  };
}
