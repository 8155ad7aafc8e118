import { onceForEach } from '@core/onceForEach';
import type {
  ListedProfile,
  ListingProfilesPage,
  useInfiniteListingProfilesBeforeOrderQuery,
} from '@entities/profile';

type RawPage = Parameters<
  Parameters<typeof useInfiniteListingProfilesBeforeOrderQuery>[1]['getNextPageParam']
>[0];

/**
 * Counts the entries that the server has sent, so that one that can't be displayed doesn't cause its page to be
 * requested over and over.
 */
export function nextPage(last: RawPage, pages: readonly RawPage[]): { page: number } | undefined {
  const loaded = pages.reduce((count, { vxf }) => count + (vxf?.profiles?.edges?.length ?? 0), 0);
  return loaded < (last.vxf?.profiles?.totalCount ?? 0) ? { page: pages.length + 1 } : undefined;
}

/** Cached by page, so that a new one doesn't render the cards of the others again. */
const cardsOf = onceForEach((page: ListingProfilesPage): ListedProfile[] =>
  page.items.map((item, index) => ({ ...item, page: page.index + 1, listingPrepPosition: index + 1 })),
);

/** The server's list may shift between two pages. This removes duplicates. */
export function listCards(pages: readonly ListingProfilesPage[]): ListedProfile[] {
  const seen = new Set<string>();
  return pages.flatMap(cardsOf).filter(({ profileId }) => !seen.has(profileId) && seen.add(profileId));
}
