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

/** Filters that only take effect when saved. */
export function useReviewsFilters({
  initialSorting,
  initialSelectedServices,
  servicesList,
  sortList,
}: ReviewsFiltersOptions) {
  // Until the customer changes something, these follow the list's filters, whose services may still be loading.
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
