import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { type GetProfileQuery, useGetProfileQuery } from './api/avatars/GetProfile.generated';
import { PROFILE_STALE_TIME } from './profileQuery';

/** Keyed by profile ID. */
export function selectProfilesAvatar({ profiles }: GetProfileQuery): Record<string, string> {
  if (!profiles?.[0]) return {};
  const avatars = profiles.flatMap((profile) =>
    profile?._id && profile.avatar ? [[profile._id, resolveUrlWithoutProtocol(profile.avatar)] as const] : [],
  );
  return Object.fromEntries(avatars);
}

export const useProfilesAvatar = (profilesId: string[]) =>
  useGetProfileQuery(
    { profilesId },
    { staleTime: PROFILE_STALE_TIME, select: selectProfilesAvatar, enabled: profilesId.length > 0 },
  );
