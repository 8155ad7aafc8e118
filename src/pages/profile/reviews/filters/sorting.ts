import { DEFAULT_SORTING, type ReviewsSorting, SORTING_NEW } from '@entities/review';

/** Ignores the labels. */
export const areSortingsEqual = (one: ReviewsSorting, other: ReviewsSorting): boolean =>
  one.sortBy === other.sortBy && one.sortOrder === other.sortOrder;

export function getSortingForAnalytics({ sortBy, sortOrder }: ReviewsSorting) {
  if (sortBy === 'DATE') return 'new';
  if (sortBy !== 'MARK') return 'service';
  return sortOrder === 'ASC' ? 'worst' : 'best';
}

/** Sorts by service if that is available for the specialist's reviews, and otherwise by date, newest first. */
export function getDefaultSorting(offered: readonly ReviewsSorting[]): ReviewsSorting {
  const find = (sorting: ReviewsSorting) => offered.findLast((each) => areSortingsEqual(each, sorting));
  return find(DEFAULT_SORTING) ?? find(SORTING_NEW) ?? { ...SORTING_NEW, label: 'новые' };
}
