import { DEFAULT_SORTING, type ReviewsSorting } from '@entities/review';
import type { FilterServiceOption } from './filters/filterServices';
import { areSortingsEqual } from './filters/sorting';

export const getServicesIds = (services: readonly FilterServiceOption[]): string[] =>
  services.flatMap(({ serviceId }) => serviceId || []);

type Wanted = {
  sorting: ReviewsSorting;
  selectedServices: readonly FilterServiceOption[];
  /** The services the customer is looking for. */
  servicesIds: readonly string[];
};

/** The IDs of the services whose reviews come first. If there are none, the reviews aren't separated. */
export function getSelectedServices({ sorting, selectedServices, servicesIds }: Wanted): string[] {
  const selected = getServicesIds(selectedServices);
  if (selected.length > 0) return selected;
  return areSortingsEqual(sorting, DEFAULT_SORTING) ? servicesIds.filter(Boolean).map(String) : [];
}
