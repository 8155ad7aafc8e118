import { DEFAULT_SORTING, type ReviewsSorting, SORTING_NEW } from '@entities/review';
import { type FilterServiceOption, isAllServices } from './filterServices';
import { areSortingsEqual } from './sorting';

/** Which reviews are shown, and in what order. */
export type ReviewFilters = { sorting: ReviewsSorting; services: readonly FilterServiceOption[] };

/** Filters that haven't been saved yet. */
export type PendingFilters = ReviewFilters & {
  /** Whether the customer has chosen the sorting. */
  isSortingPicked: boolean;
};

export function areFiltersEqual(one: ReviewFilters, other: ReviewFilters): boolean {
  const ids = new Set(one.services.map(({ serviceId }) => serviceId));
  return (
    areSortingsEqual(one.sorting, other.sorting) &&
    one.services.length === other.services.length &&
    other.services.every(({ serviceId }) => ids.has(serviceId))
  );
}

/**
 * "All services" can't be combined with others. Once the customer selects a service, reviews about their own one no
 * longer need to come first, so the newest do, unless the customer has chosen the sorting.
 */
export function afterServiceChange(
  pending: PendingFilters,
  {
    option,
    checked,
    sortList,
  }: { option: FilterServiceOption; checked: boolean; sortList: readonly ReviewsSorting[] },
): PendingFilters {
  const { sorting, services, isSortingPicked } = pending;
  if (isAllServices(option)) return { ...pending, services: checked ? [option] : [] };
  if (!checked)
    return { ...pending, services: services.filter(({ serviceId }) => serviceId !== option.serviceId) };
  const isFree = !isSortingPicked && areSortingsEqual(sorting, DEFAULT_SORTING);
  const newest = sortList.find((each) => areSortingsEqual(each, SORTING_NEW));
  return {
    ...pending,
    services: isAllServices(services[0]) ? [option] : [...services, option],
    sorting: (isFree && newest) || sorting,
  };
}

/** Excludes services without reviews, and the option for all services. */
export function countServices(
  selected: readonly FilterServiceOption[],
  all: readonly FilterServiceOption[],
): number {
  if (!isAllServices(selected[0])) return selected.length;
  return all.filter((option) => option.count > 0 && !isAllServices(option)).length;
}
