import { expect, it } from 'vitest';
import type { ReviewNode } from '@entities/review';
import { countYourServiceReviews, getProfileRows, hasMoreReviews, REVIEWS_INDEX } from './profileRows';

/** The end of the page, below its blocks. */
function endOfPage(reviewsCount: number, loadedCount: number, servicesIds?: string[]) {
  const profile = { reviewsCount, servicesWithReviewsCountMap: { 1: 3, 2: 0 } };
  const reviews = Array.from({ length: loadedCount }, (_, index) => ({ id: `${index}` }) as ReviewNode);
  const hasMore = hasMoreReviews(profile, countYourServiceReviews(profile, servicesIds), loadedCount);
  const [head, ...rows] = getProfileRows(reviewsCount, reviews, hasMore).slice(REVIEWS_INDEX);
  const shownCount = rows.filter(({ type }) => type === 'review').length;
  return [head?.type, shownCount, rows.at(-1)?.type === 'allReviewsButton'];
}

it.each<[string, Parameters<typeof endOfPage>, ReturnType<typeof endOfPage>]>([
  ['no reviews', [0, 0], ['emptyReviews', 0, false]],
  ['as many as fit', [20, 20], ['reviewsListHeader', 20, false]],
  ['one more', [21, 20], ['reviewsListHeader', 20, true]],
  ['more loaded than fit', [60, 40], ['reviewsListHeader', 20, true]],
  ["all, some about the customer's services", [15, 15, ['1', '2']], ['reviewsListHeader', 15, false]],
  ['the same, before they are loaded', [15, 0, ['1']], ['reviewsListHeader', 0, true]],
  ["none about the customer's services", [15, 15, ['2', '7']], ['reviewsListHeader', 15, false]],
])('shows the first reviews, and the way to the others: %s', (_what, given, expected) => {
  expect(endOfPage(...given)).toEqual(expected);
});

it("doesn't say that a specialist lacks reviews about services that aren't known", () => {
  const profile = { reviewsCount: 5, servicesWithReviewsCountMap: { 1: 3 } };
  const counts = [undefined, [], ['2'], ['1', '2']].map((ids) => countYourServiceReviews(profile, ids));
  expect(counts).toEqual([undefined, undefined, 0, 3]);
});
