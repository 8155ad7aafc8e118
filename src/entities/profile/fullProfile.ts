import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type { GetProfileQuery } from './api/GetProfile.generated';

type Profile = NonNullable<NonNullable<GetProfileQuery['vxf']>['profile']>;

/** A photo next to a service's price. */
export type ProfilePricePhoto = {
  thumbnailLarge: string;
  thumbnailSmall: string;
  urlOriginal: string;
  date: string;
  tags?: string[];
};

/** A specialist's public profile. Some of its lists and objects belong to the cache, so never modify them. */
export type FullProfile = Pick<
  Profile,
  | 'isVerified'
  | 'trustBadges'
  | 'reviewsCount'
  | 'yearsFromRegistration'
  | 'experienceYears'
  | 'registrationDate'
  | 'photoFiles'
  | 'albums'
  | 'isBanned'
  | 'priceList'
  | 'pricesTreePreview'
  | 'geo'
> & {
  shortName: string;
  firstName?: string;
  lastName?: string;
  badges: NonNullable<Profile['badges']>;
  /** A decimal number with a comma. Empty if there are no reviews. */
  newRank: string;
  avatar: string;
  /** "SPECIALIST" for a person; others are companies. */
  model?: string;
  aboutYourself: string;
  documents: NonNullable<NonNullable<Profile['documents']>['edges']>;
  onlineStatus: string;
  gender: Profile['gender'];
  availableReviewsSorts: NonNullable<NonNullable<Profile['reviews']>['availableReviewsSorts']>;
  /** Keyed by service ID. */
  servicesWithReviewsCountMap: Record<string, number>;
  /** In hours. */
  deltaTimeZoneFromMoscow?: number;
  /** Keyed by service ID. */
  pricesPhotos: Record<string, ProfilePricePhoto[]>;
};

function countReviewsByService({ reviews }: Profile): Record<string, number> {
  const counts = (reviews?.servicesWithReviewsCount ?? []).flatMap((entry) =>
    entry?.serviceId ? [[entry.serviceId, entry.count ?? 0] as const] : [],
  );
  return Object.fromEntries(counts);
}

/** A photo that shows several services is listed under each of them. */
function groupPhotosByService({ photoFiles }: Profile): Record<string, ProfilePricePhoto[]> {
  const photos: Record<string, ProfilePricePhoto[]> = {};
  for (const edge of photoFiles?.edges ?? []) {
    const file = edge?.node;
    if (!file) continue;
    const photo = {
      thumbnailLarge: file.thumbnailLarge ?? '',
      thumbnailSmall: file.thumbnailSmall ?? '',
      urlOriginal: file.srcSmall ?? '',
      date: file.created?.relativeDate ?? '',
      tags: file.tags ? file.tags.split(';') : undefined,
    };
    for (const service of file.services ?? []) if (service?._id) (photos[service._id] ??= []).push(photo);
  }
  return photos;
}

export function selectFullProfile({ vxf }: GetProfileQuery): FullProfile | null {
  const profile = vxf?.profile;
  if (!profile) return null;
  const shortName = profile.shortName ?? '';
  const [firstName, lastName] = shortName.split(' ');
  const about = profile.assembledInfo?.find((info) => info?.__typename === 'BaseProfileAssembledInfo');
  return {
    isVerified: profile.isVerified,
    shortName,
    firstName,
    lastName,
    badges: profile.badges ?? [],
    trustBadges: profile.trustBadges,
    newRank: profile.newRank ?? '',
    avatar: resolveUrlWithoutProtocol(profile.avatar),
    model: profile.model || undefined,
    reviewsCount: profile.reviewsCount,
    aboutYourself: about?.content ?? '',
    yearsFromRegistration: profile.yearsFromRegistration,
    experienceYears: profile.experienceYears,
    registrationDate: profile.registrationDate,
    documents: profile.documents?.edges ?? [],
    photoFiles: profile.photoFiles,
    albums: profile.albums,
    onlineStatus: profile.onlineStatus?.text ?? '',
    gender: profile.gender || null,
    availableReviewsSorts: profile.reviews?.availableReviewsSorts ?? [],
    servicesWithReviewsCountMap: countReviewsByService(profile),
    isBanned: profile.isBanned,
    priceList: profile.priceList,
    pricesTreePreview: profile.pricesTreePreview,
    geo: profile.geo,
    deltaTimeZoneFromMoscow: profile.geoCity?.tmzone ?? undefined,
    pricesPhotos: groupPhotosByService(profile),
  };
}
