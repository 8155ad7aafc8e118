import { useState } from 'react';
import type { ReviewsSorting } from '@entities/review';
import { type FilterServiceOption, isAllServices } from './filters/filterServices';
import type { ReviewFilters } from './filters/reviewFilters';
import { getDefaultSorting } from './filters/sorting';

type Known = { sortings: readonly ReviewsSorting[]; services?: readonly FilterServiceOption[] };

/** The list's filters. When the specialist's services change, all of them are selected again. */
export function useListFilters({ sortings, services }: Known) {
  const [sorting, setSorting] = useState(() => getDefaultSorting(sortings));
  const [chosen, setChosen] = useState<{ of: Known['services']; services: ReviewFilters['services'] }>();
  const filters: ReviewFilters = {
    sorting,
    services:
      chosen?.of === services && chosen
        ? chosen.services
        : (services ?? []).filter(isAllServices).slice(0, 1),
  };
  return {
    filters,
    setFilters: (changed: ReviewFilters) => {
      setSorting(changed.sorting);
      setChosen({ of: services, services: changed.services });
    },
  };
}
