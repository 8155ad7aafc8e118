import { useRef } from 'react';
import { registerEvent } from '@core/analytics';
import type { ReviewsSorting } from '@entities/review';
import type { ParamsOf, SCREENS } from '@libs/navigation';
import { useProfileAnalytics } from '../useProfileAnalytics';
import type { FiltersSection } from './filters/FiltersChips';
import type { ReviewFilters } from './filters/reviewFilters';
import { getSortingForAnalytics } from './filters/sorting';
import type { ReviewsCounts, ReviewsPage } from './useSearchedAndAnotherReviewsList';

/** The collector expects this instead of the ID for "all services". */
const ALL_SERVICES = 0;

/** Analytics events for the list of all reviews. */
export function useReviewsListAnalytics({
  fromSection,
  servicesIds: _servicesIds,
  ...meeting
}: ParamsOf<typeof SCREENS.PROFILE.REVIEWS_LIST>) {
  const analyticsFetchers = useProfileAnalytics(meeting);
  const track = (name: string, fields: object) => registerEvent(name, fields, analyticsFetchers);
  const counts = useRef({ prep_reviews_filtered_count: 0, prep_reviews_count: 0 });
  return {
    analyticsFetchers,
    trackShown: ({ sorting, services, filteredCount, count }: ReviewsCounts) => {
      counts.current = { prep_reviews_filtered_count: filteredCount, prep_reviews_count: count };
      track('prep_reviews_all_shown', {
        from_section: fromSection,
        prep_reviews_sorting: sorting,
        prep_reviews_pservice_ids: services.length > 0 ? services : [ALL_SERVICES],
        ...counts.current,
      });
    },
    trackMoreLoaded: ({ sorting, services, pageNumber }: ReviewsPage) =>
      track('prep_reviews_more_loaded', {
        prep_reviews_pservice_tags: services,
        page_number: pageNumber,
        prep_reviews_sorting: sorting,
      }),
    trackFiltersShown: (section: FiltersSection, { sorting, services }: ReviewFilters) =>
      track('prep_reviews_filters_shown', {
        from_section: section,
        prep_reviews_sorting: getSortingForAnalytics(sorting),
        prep_reviews_pservice_ids: services.map(({ serviceId }) => serviceId ?? ALL_SERVICES),
        ...counts.current,
      }),
    trackSortingEdited: (sorting: ReviewsSorting) =>
      track('prep_reviews_filter_edited', {
        filter_type: 'sorting',
        prep_reviews_sorting: getSortingForAnalytics(sorting),
      }),
    trackServiceEdited: (serviceId: string | null, isChosen: boolean) =>
      track('prep_reviews_filter_edited', {
        filter_type: 'pservices',
        pservice_id: serviceId ?? ALL_SERVICES,
        checkbox_chosen: isChosen,
      }),
  };
}
