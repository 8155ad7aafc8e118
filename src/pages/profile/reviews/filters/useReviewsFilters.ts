import { useState } from 'react';
import type { ReviewsSorting } from '@entities/review';
import type { FilterServiceOption } from './filterServices';
import { afterServiceChange, countServices, type PendingFilters } from './reviewFilters';

type ReviewsFiltersOptions = {
  initialSorting: ReviewsSorting;
  initialSelectedServices: readonly FilterServiceOption[];
  servicesList: readonly FilterServiceOption[];
  sortList: readonly ReviewsSorting[];
};

/** Filters that count only when they are saved. */
export function useReviewsFilters({
  initialSorting,
  initialSelectedServices,
  servicesList,
  sortList,
}: ReviewsFiltersOptions) {
  // Until something is changed, they follow the filters of the list: its services may still be loading.
  const [changed, setChanged] = useState<PendingFilters>();
  const pending = changed ?? {
    sorting: initialSorting,
    services: initialSelectedServices,
    isSortingPicked: false,
  };
  return {
    sorting: pending.sorting,
    onUpdateSorting: (sorting: ReviewsSorting) => setChanged({ ...pending, sorting, isSortingPicked: true }),
    selectedServices: pending.services,
    onServicesFilterChange: (option: FilterServiceOption, checked: boolean) =>
      setChanged(afterServiceChange(pending, { option, checked, sortList })),
    selectedServicesCount: countServices(pending.services, servicesList),
  };
}
