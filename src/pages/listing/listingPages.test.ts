import { expect, it } from 'vitest';
import type { ListingProfilesPage } from '@entities/profile';
import { listCards, nextPage } from './listingPages';

const aPage = (edges: number, totalCount: number | null) =>
  ({ vxf: { profiles: { totalCount, edges: Array.from({ length: edges }, () => null) } } }) as never;

it.each([
  ['more are left', [aPage(20, 45), aPage(20, 45)], { page: 3 }],
  ['all are loaded', [aPage(20, 40), aPage(20, 40)], undefined],
  ['there are none', [aPage(0, 0)], undefined],
  ['nobody knows how many there are', [aPage(20, null)], undefined],
  ['the last page is no list', [aPage(20, 45), { vxf: null }], undefined],
])('knows the next page when %s', (_name, pages, next) => {
  expect(nextPage(pages.at(-1)!, pages)).toEqual(next);
});

it('shows nobody twice, and keeps the cards of earlier pages', () => {
  const pageOf = (index: number, ...ids: string[]) =>
    ({ index, totalCount: 4, items: ids.map((profileId) => ({ profileId })) }) as ListingProfilesPage;
  const first = pageOf(0, 'a', 'b');
  const [before] = listCards([first]);
  const cards = listCards([first, pageOf(1, 'b', 'c')]);
  expect(
    cards.map(({ profileId, page, listingPrepPosition }) => [profileId, page, listingPrepPosition]),
  ).toEqual([
    ['a', 1, 1],
    ['b', 1, 2],
    ['c', 2, 2],
  ]);
  expect(cards[0]).toBe(before);
});
