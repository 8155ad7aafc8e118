import type { InfiniteData } from '@tanstack/react-query';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type {
  ListingProfileCommonFragmentFragment,
  ListingProfilePriceListFragmentFragment,
  ListingProfilesBeforeOrderQuery,
  ListingProfilesQuery,
} from './api/ListingProfiles.generated';
import { BADGE_TYPE, getBadgesList, type ProfileBadge } from './badges';
import { type ListingProfileGeoGroup, selectListingProfileGeoGroup } from './geoGroups';

export type ListingPriceList = ListingProfilePriceListFragmentFragment;

/** A specialist's card in a list of specialists. */
export type ListingProfileItem = {
  /** Counts from 0 across all loaded pages. */
  itemIndex: number;
  profileId: string;
  profileShortName: string;
  profileAvatar: string;
  isOnline: boolean;
  isBanned: boolean | null;
  onlineStatusText: string | null;
  profileStatus: string | null;
  profileReviewsCount: number | null;
  /** A decimal number with a comma. */
  profileAverageReviewsRank: string | null;
  isVerified: boolean;
  unverifiedBadge?: ProfileBadge;
  greatBadge?: ProfileBadge;
  /** The types of all badges. */
  badges: string[];
  pricesTreePreview: ListingPriceList | null;
  geoGroup: ListingProfileGeoGroup[];
};

export type ListingProfilesPage = {
  /** Counts from 0. */
  index: number;
  /** The total across all pages, as reported by this one. */
  totalCount: number;
  items: ListingProfileItem[];
};

type Connection = NonNullable<NonNullable<ListingProfilesBeforeOrderQuery['vxf']>['profiles']>;
type Node = NonNullable<NonNullable<NonNullable<Connection['edges']>[number]>['node']>;

const nodesOf = <Item>(edges: ({ node: Item | null } | null)[] | null): Item[] =>
  (edges ?? []).flatMap((edge) => edge?.node ?? []);

const toCommonFields = (node: ListingProfileCommonFragmentFragment) => ({
  profileId: node._id,
  profileShortName: node.shortName ?? '',
  profileAvatar: resolveUrlWithoutProtocol(node.avatar),
  isOnline: node.onlineStatus?.status === 'ONLINE',
  isBanned: node.isBanned,
  onlineStatusText: node.onlineStatus?.text ?? null,
  profileStatus: node.onlineStatus?.text ?? null,
  profileReviewsCount: node.reviewsCount,
  profileAverageReviewsRank: node.averageReviewsRank,
});

function toItem(node: Node, itemIndex: number): ListingProfileItem {
  const badgeOf = (type: string) => node.badges?.findLast((badge) => badge?.type === type) ?? undefined;
  return {
    ...toCommonFields(node),
    itemIndex,
    isVerified: Boolean(badgeOf(BADGE_TYPE.VERIFIED) ?? badgeOf(BADGE_TYPE.CERTIFICATION)),
    unverifiedBadge: badgeOf(BADGE_TYPE.UNVERIFIED) ?? badgeOf('uncertified'),
    greatBadge: node.trustBadges?.find((badge) => badge?.type === BADGE_TYPE.GREAT) ?? undefined,
    badges: getBadgesList(node),
    pricesTreePreview: node.pricesTreePreview,
    geoGroup: selectListingProfileGeoGroup(node.geo),
  };
}

/** Results cached by server page. A new page then neither recomputes earlier ones nor renders their cards again. */
const selectedPages = new WeakMap<ListingProfilesBeforeOrderQuery, ListingProfilesPage>();

function toPage(
  answer: ListingProfilesBeforeOrderQuery,
  index: number,
  firstItemIndex: number,
): ListingProfilesPage | undefined {
  const selected = selectedPages.get(answer);
  if (selected?.index === index && selected.items[0]?.itemIndex === firstItemIndex) return selected;
  const profiles = answer.vxf?.profiles;
  if (!profiles) return undefined;
  const page = {
    index,
    totalCount: profiles.totalCount ?? 0,
    items: nodesOf(profiles.edges).map((node, position) => toItem(node, firstItemIndex + position)),
  };
  selectedPages.set(answer, page);
  return page;
}

/** Skips pages that contain no list of specialists. */
export function selectListingProfilesBeforeOrder<Param>({
  pages,
  pageParams,
}: InfiniteData<ListingProfilesBeforeOrderQuery, Param>): InfiniteData<ListingProfilesPage, Param> {
  let itemsCount = 0;
  const selected = pages.flatMap((answer, index) => {
    const page = toPage(answer, index, itemsCount);
    itemsCount += page?.items.length ?? 0;
    return page ?? [];
  });
  return { pages: selected, pageParams };
}

export const selectListingProfilesTotalCount = (
  answer: ListingProfilesBeforeOrderQuery | undefined,
): number => answer?.vxf?.profiles?.totalCount ?? 0;

export function selectListingProfilesWithTotalCount(answer: ListingProfilesQuery | undefined) {
  const profiles = answer?.vxf?.profiles;
  if (!profiles) return null;
  return {
    totalCount: profiles.totalCount ?? 0,
    items: nodesOf(profiles.edges).map((node) => ({
      ...toCommonFields(node),
      profileName: node.abbreviatedName,
      gender: node.gender,
      profileIsVerified: node.isVrf,
      profileIsChosenForOrder: Boolean(node.isChosenForOrder),
      profileIsRefusedOrder: Boolean(node.isRefusedOrder),
      profileHazZayavkaForOrder: Boolean(node.orderRelated?.hasZayavkaForOrder),
    })),
  };
}
