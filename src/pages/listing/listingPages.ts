import type {
  ListedProfile,
  ListingProfilesPage,
  useInfiniteListingProfilesBeforeOrderQuery,
} from '@entities/profile';

type RawPage = Parameters<
  Parameters<typeof useInfiniteListingProfilesBeforeOrderQuery>[1]['getNextPageParam']
>[0];

/** Counts what the server has sent, so that an entry that can't be shown doesn't ask for its page again and again. */
export function nextPage(last: RawPage, pages: readonly RawPage[]): { page: number } | undefined {
  const loaded = pages.reduce((count, { vxf }) => count + (vxf?.profiles?.edges?.length ?? 0), 0);
  return loaded < (last.vxf?.profiles?.totalCount ?? 0) ? { page: pages.length + 1 } : undefined;
}

/** By their pages: a new one must not redraw the cards of the others. */
const cardsOfPages = new WeakMap<ListingProfilesPage, ListedProfile[]>();

function cardsOf(page: ListingProfilesPage): ListedProfile[] {
  const known = cardsOfPages.get(page);
  if (known) return known;
  const cards = page.items.map((item, index) => ({
    ...item,
    page: page.index + 1,
    listingPrepPosition: index + 1,
  }));
  cardsOfPages.set(page, cards);
  return cards;
}

/** The server's list may move between two pages. Nobody is shown twice. */
export function listCards(pages: readonly ListingProfilesPage[]): ListedProfile[] {
  const seen = new Set<string>();
  return pages.flatMap(cardsOf).filter(({ profileId }) => !seen.has(profileId) && seen.add(profileId));
}
