import { useEffect, useState } from 'react';
import { equalizeFields, usePersistCallback } from '@core/hooks';
import { useUserGeo } from '@entities/geo';
import { DEFAULT_SORTING, type ReviewNode, type ReviewsSorting, useReviewsList } from '@entities/review';
import type { FilterServiceOption } from './filters/filterServices';
import { getSortingForAnalytics } from './filters/sorting';
import { getSelectedServices, getServicesIds } from './searchedServices';

/** For analytics: how the reviews are sorted, and the IDs of the services that come first. */
type Shown = { sorting: ReturnType<typeof getSortingForAnalytics>; services: string[] };
export type ReviewsPage = Shown & { pageNumber: number };
export type ReviewsCounts = Shown & { count: number; filteredCount: number };

type ReviewsOptions = {
  profileId: string;
  sorting?: ReviewsSorting;
  /** The services selected in the filters. */
  selectedServices: readonly FilterServiceOption[];
  /** All of the specialist's services. Empty until they have loaded. */
  allServices: readonly FilterServiceOption[];
  /** The services the customer is looking for. */
  servicesIds: readonly string[];
  wizardSessionId?: string;
  onLoadMoreReviews: (page: ReviewsPage) => void;
  onUpdatedData: (counts: ReviewsCounts) => void;
};

type Lists = {
  searchedReviews: readonly ReviewNode[];
  anotherReviews: readonly ReviewNode[];
  histogram: ReturnType<typeof useReviewsList>['histogram'];
};
const areSameLists = equalizeFields<keyof Lists, Lists>(['searchedReviews', 'anotherReviews', 'histogram']);
const NONE: never[] = [];

/** A specialist's reviews about certain services, followed by those about all others. */
export function useSearchedAndAnotherReviewsList({
  profileId,
  sorting = DEFAULT_SORTING,
  selectedServices,
  allServices,
  servicesIds,
  wizardSessionId,
  onLoadMoreReviews,
  onUpdatedData,
}: ReviewsOptions) {
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const searchedIds = getSelectedServices({ sorting, selectedServices, servicesIds });
  const shown: Shown = { sorting: getSortingForAnalytics(sorting), services: searchedIds };
  const asked = {
    profileId,
    wizardSessionId,
    geoCityId,
    sorting: { by: sorting.sortBy, order: sorting.sortOrder },
  };

  const searched = useReviewsList({
    ...asked,
    selectedServices: searchedIds,
    onLoadMoreReviews: (pageNumber) => onLoadMoreReviews({ ...shown, pageNumber }),
  });
  const isUpToDate = searched.reviews !== undefined && !searched.isPreviousData;
  const hasOthers = searchedIds.length > 0 && searchedIds.length !== getServicesIds(allServices).length;
  const others = useReviewsList({
    ...asked,
    excludeServicesFilter: searchedIds,
    // These are shown below the last searched review.
    enabled: hasOthers && isUpToDate && !searched.hasNextPage,
  });

  // The visible reviews stay until all of them can be replaced, and for good if that fails.
  const loaded: Lists = {
    searchedReviews: searched.reviews ?? NONE,
    anotherReviews: (!others.isPreviousData && others.reviews) || NONE,
    histogram: searched.histogram,
  };
  const [lists, setLists] = useState(loaded);
  if (isUpToDate && !areSameLists(lists, loaded)) setLists(loaded);

  const tellCounts = usePersistCallback(() => {
    const { totalCount, filteredCount } = searched;
    if (isUpToDate) onUpdatedData({ ...shown, count: totalCount ?? 0, filteredCount: filteredCount ?? 0 });
  });
  useEffect(tellCounts, [tellCounts, searched.reviews]);

  return {
    ...lists,
    fetchMoreReviews: searched.hasNextPage ? searched.fetchMoreReviews : others.fetchMoreReviews,
  };
}
