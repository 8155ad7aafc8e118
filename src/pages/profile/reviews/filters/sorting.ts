import { DEFAULT_SORTING, type ReviewsSorting, SORTING_NEW } from '@entities/review';

/** Whatever their labels are. */
export const areSortingsEqual = (one: ReviewsSorting, other: ReviewsSorting): boolean =>
  one.sortBy === other.sortBy && one.sortOrder === other.sortOrder;

export function getSortingForAnalytics({ sortBy, sortOrder }: ReviewsSorting) {
  if (sortBy === 'DATE') return 'new';
  if (sortBy !== 'MARK') return 'service';
  return sortOrder === 'ASC' ? 'worst' : 'best';
}

/** By service if the specialist's reviews can be sorted so, else the newest first. */
export function getDefaultSorting(offered: readonly ReviewsSorting[]): ReviewsSorting {
  const find = (sorting: ReviewsSorting) => offered.findLast((each) => areSortingsEqual(each, sorting));
  return find(DEFAULT_SORTING) ?? find(SORTING_NEW) ?? { ...SORTING_NEW, label: 'новые' };
}
