// Analytics events for a listing's filters.
import { type AnalyticsFetcher, registerEvent } from '@core/analytics';
import { useUserGeo } from '@entities/geo';
import {
  type Answer,
  selectWizardListingFiltersTypes,
  type WizardListingFiltersBlockType,
  type WizardListingFiltersQuery,
} from '@features/wizard';
import { useListingContext } from '../ListingContext';
import { wizardFilterLocalQueryKey } from './localFilters';

type FilterType = WizardListingFiltersBlockType;
type Listing = { sessionId: string | undefined; projectId: string | undefined; serviceId: string };

/** The fields that all filter events contain. */
export function useFilterAnalyticsBase({ sessionId, projectId, serviceId }: Listing) {
  const searchSessionId = useListingContext((listing) => listing.searchSessionId);
  const cityId = useUserGeo(({ geoCity }) => geoCity?.id);
  return {
    wizard_session_id: sessionId,
    listing_search_session_id: searchSessionId,
    listing_type: 'listing_pre_order',
    seamless_z_id: projectId,
    seamless_gity_id: cityId ?? '',
    seamless_start_pservice_id: serviceId,
  };
}

const fetcherOf =
  (fieldsOf: (data: WizardListingFiltersQuery | undefined) => object): AnalyticsFetcher =>
  async ({ queryClient }) => {
    if (!queryClient) throw new Error('No fetcher context');
    return fieldsOf(queryClient.getQueryData(wizardFilterLocalQueryKey));
  };

const wizardFilterTypesFetcher = (filterType?: FilterType) =>
  fetcherOf((data) => ({ filter_types: selectWizardListingFiltersTypes(data, filterType) }));

const wizardFilterSetFetcher = () =>
  fetcherOf((data) => {
    const labels = getFilterTypeByQuestionId(data);
    return Object.keys(labels).length > 0 ? { filter_set: JSON.stringify(labels) } : {};
  });

/** The names of the answered filters, keyed by block type. */
export function getFilterTypeByQuestionId(
  data: WizardListingFiltersQuery | undefined,
): Partial<Record<FilterType, string[]>> {
  const { blocks, slidesAnswers } = data?.wizardListingFiltersVoverO ?? {};
  const questions = new Map<number, { type: FilterType; labels: (string | null)[] }>();
  for (const { type, contents } of blocks ?? [])
    for (const { questionId, label } of contents ?? []) {
      const labels = questions.get(Number(questionId))?.labels ?? [];
      questions.set(Number(questionId), { type, labels: [...labels, label] });
    }
  const found: Partial<Record<FilterType, string[]>> = {};
  for (const { questionId, answers } of slidesAnswers ?? []) {
    const question = questions.get(questionId);
    for (const answer of answers as Answer[])
      if (question && 'label' in answer && answer.label && question.labels.includes(answer.label))
        (found[question.type] ??= []).push(answer.label);
  }
  return found;
}

export const trackListingFilterShown = (data: object, filterType: FilterType): void =>
  registerEvent('listing_filter_shown', data, [wizardFilterTypesFetcher(filterType)]);
export const trackListingAllFiltersShown = (data: object): void =>
  registerEvent('listing_all_filters_shown', data, [wizardFilterTypesFetcher()]);
export const trackListingFilterEdited = (data: object): void =>
  registerEvent('listing_filter_edited', data, [wizardFilterSetFetcher()]);
export const trackListingPrepsCountReceived = (data: object): void =>
  registerEvent('listing_preps_count_received', data);
export const trackListingAllFiltersResetClicked = (data: object): void =>
  registerEvent('listing_all_filters_reset_clicked', data);
export const trackListingPrepsShowClicked = (data: object, filterType?: FilterType): void =>
  registerEvent('listing_preps_show_clicked', data, [wizardFilterTypesFetcher(filterType)]);
