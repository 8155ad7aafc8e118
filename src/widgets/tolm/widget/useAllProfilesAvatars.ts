import { useState } from 'react';
import { useProfilesAvatar } from '@entities/profile';

/** The avatars of all specialists found so far, keyed by ID. Each is only requested once. */
export function useAllProfilesAvatars(profileIds: string[]): Readonly<Record<string, string>> {
  const [avatars, setAvatars] = useState<Readonly<Record<string, string>>>({});
  const unknownIds = profileIds.filter((id) => !(id in avatars));
  const { data } = useProfilesAvatar(unknownIds);
  if (data && unknownIds.length > 0)
    setAvatars({ ...avatars, ...Object.fromEntries(unknownIds.map((id) => [id, data[id] ?? ''])) });
  return avatars;
}
