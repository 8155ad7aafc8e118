import { DEFAULT_SORTING, type ReviewsSorting } from '@entities/review';
import type { FilterServiceOption } from './filters/filterServices';
import { areSortingsEqual } from './filters/sorting';

export const getServicesIds = (services: readonly FilterServiceOption[]): string[] =>
  services.flatMap(({ serviceId }) => serviceId || []);

type Wanted = {
  sorting: ReviewsSorting;
  selectedServices: readonly FilterServiceOption[];
  /** Those for which the customer looks at the specialist. */
  servicesIds: readonly string[];
};

/** The ids of the services whose reviews come first. Without any, the reviews aren't divided. */
export function getSelectedServices({ sorting, selectedServices, servicesIds }: Wanted): string[] {
  const selected = getServicesIds(selectedServices);
  if (selected.length > 0) return selected;
  return areSortingsEqual(sorting, DEFAULT_SORTING) ? servicesIds.filter(Boolean).map(String) : [];
}
