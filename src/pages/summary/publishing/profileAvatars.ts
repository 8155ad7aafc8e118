import { skipToken, useQuery } from '@tanstack/react-query';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { nonNullable } from '@core/nonNullable';
import type { ListingProfileAvatarsBeforeOrderQuery } from '@entities/profile';
import { PROFILES_ROW_QUERY_KEY } from '../constants';

const mostAvatars = 5;
const mostCounted = 10;

/** Pictures of some specialists, and the number of others. */
export type ProfileAvatarsRow = {
  profileAvatars: { profileAvatar: string; profileId: string }[];
  overflowValue?: string;
  totalCount: number;
};

export function selectProfileAvatarsFromListing(
  data: ListingProfileAvatarsBeforeOrderQuery,
): ProfileAvatarsRow | null {
  const listing = data.vxf?.profiles;
  if (!listing) return null;
  const profileAvatars = (listing.edges ?? [])
    .map((edge) => edge?.node)
    .filter(nonNullable)
    .slice(0, mostAvatars)
    .map(({ _id, avatar }) => ({ profileId: _id, profileAvatar: resolveUrlWithoutProtocol(avatar ?? '') }));
  const totalCount = listing.totalCount ?? 0;
  const rest = totalCount - profileAvatars.length;
  const overflowValue = rest > mostCounted ? `${mostCounted} +` : `${rest}`;
  return { profileAvatars, totalCount, ...(rest > 0 && { overflowValue }) };
}

/** The specialists who would see the order. The summary of a new order loads them. */
export const useProfilesRow = (): ProfileAvatarsRow | null | undefined =>
  useQuery({
    queryKey: [PROFILES_ROW_QUERY_KEY],
    queryFn: skipToken,
    select: selectProfileAvatarsFromListing,
  }).data;
