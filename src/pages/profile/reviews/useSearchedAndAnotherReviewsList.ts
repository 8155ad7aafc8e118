import { useEffect, useState } from 'react';
import { equalizeFields, usePersistCallback } from '@core/hooks';
import { useUserGeo } from '@entities/geo';
import { DEFAULT_SORTING, type ReviewNode, type ReviewsSorting, useReviewsList } from '@entities/review';
import type { FilterServiceOption } from './filters/filterServices';
import { getSortingForAnalytics } from './filters/sorting';
import { getSelectedServices, getServicesIds } from './searchedServices';

/** For analytics: the order of the reviews, and the ids of the services that come first. */
type Shown = { sorting: ReturnType<typeof getSortingForAnalytics>; services: string[] };
export type ReviewsPage = Shown & { pageNumber: number };
export type ReviewsCounts = Shown & { count: number; filteredCount: number };

type ReviewsOptions = {
  profileId: string;
  sorting?: ReviewsSorting;
  /** Those that the customer has picked. */
  selectedServices: readonly FilterServiceOption[];
  /** Those of the specialist. Empty until they are loaded. */
  allServices: readonly FilterServiceOption[];
  /** Those for which the customer looks at the specialist. */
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

/** A specialist's reviews about some services, and below them those about all others. */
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
    // Their place is below the last of the searched ones.
    enabled: hasOthers && isUpToDate && !searched.hasNextPage,
  });

  // What is shown stays until all of it can be replaced.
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

  const failed = [searched, others].find(({ failure }) => failure);
  // Nor may it stay if that fails: it is not what the filters say.
  const isLost = searched.failure && !isUpToDate;
  return {
    ...lists,
    ...(isLost && { searchedReviews: NONE, anotherReviews: NONE }),
    fetchMoreReviews: searched.hasNextPage ? searched.fetchMoreReviews : others.fetchMoreReviews,
    /** What has failed, and a new try. */
    failure: failed && { isTrying: failed.failure === 'retrying', onPress: failed.retry },
  };
}
