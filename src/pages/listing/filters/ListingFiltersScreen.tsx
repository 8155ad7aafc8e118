import { useCallback, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useUserGeo } from '@entities/geo';
import { selectListingProfilesTotalCount, useListingProfilesBeforeOrderQuery } from '@entities/profile';
import type { WizardListingFiltersBlockType } from '@features/wizard';
import { useFocusEffect } from '@libs/navigation';
import { listingRequest } from '../listingRequest';
import {
  trackListingAllFiltersResetClicked,
  trackListingAllFiltersShown,
  trackListingFilterEdited,
  trackListingFilterShown,
  trackListingPrepsCountReceived,
  useFilterAnalyticsBase,
} from './filterAnalytics';
import { FilterTurnsContext, useMakeFilterTurns } from './filterTurns';
import { ListingFiltersScreenContent } from './ListingFiltersScreenContent';
import { useWizardFiltersLocalData } from './localFilters';

type FilterType = WizardListingFiltersBlockType;
type ListingFiltersScreenProps = {
  serviceId: string;
  sessionId: string | undefined;
  projectId: string | undefined;
  /** Shows only this filter. */
  filterType?: FilterType;
  onSubmitFilters: () => void;
  /** Resolves when a new session has started. */
  onResetFilters: () => Promise<void>;
  /** Called when the sheet has closed for any reason. */
  onClose: () => void;
};

/** The listing's filters in a sheet, with the number of matching specialists. */
export function ListingFiltersScreen({
  serviceId,
  sessionId,
  projectId,
  filterType,
  onSubmitFilters,
  onResetFilters,
  onClose,
}: ListingFiltersScreenProps) {
  const cityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const base = useFilterAnalyticsBase({ sessionId, projectId, serviceId });
  const turns = useMakeFilterTurns();
  const count = useListingProfilesBeforeOrderQuery(
    listingRequest({ sessionId, serviceId, projectId, cityId }),
    { enabled: Boolean(sessionId), select: selectListingProfilesTotalCount },
  );
  const { isFetched } = useWizardFiltersLocalData(
    { input: { serviceId, sessionId } },
    { notifyOnChangeProps: ['isFetched'] },
  );

  const trackShown = usePersistCallback(() => {
    const data = { from_section: 'listing', ...base };
    if (filterType) trackListingFilterShown(data, filterType);
    else trackListingAllFiltersShown(data);
  });
  const shown = Object.values(base).join();
  /** The listing may reload before the sheet closes. That must not report the filters as shown again. */
  const [areApplied, setAreApplied] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (isFetched && shown && !areApplied) trackShown();
    }, [isFetched, shown, areApplied, trackShown]),
  );

  async function onUpdatedFilter(type: FilterType): Promise<void> {
    const changed = {
      from_section: filterType ? 'listing_filter' : 'listing_all_filters',
      filter_type: type,
    };
    trackListingFilterEdited({ ...changed, ...base });
    const { data = 0, isFetching } = await count.refetch();
    if (isFetching) return; // a later change triggers another request
    trackListingPrepsCountReceived({
      ...changed,
      wizard_session_id: sessionId,
      listing_preps_count: data,
    });
  }

  function onResetFilter(): void {
    const { listing_type: _none, ...data } = base;
    trackListingAllFiltersResetClicked({ from_section: 'listing_all_filters', ...data });
    turns.takeTurn(() => onResetFilters());
  }
  return (
    <FilterTurnsContext value={turns}>
      <ListingFiltersScreenContent
        serviceId={serviceId}
        sessionId={sessionId}
        projectId={projectId}
        filterType={filterType}
        totalCount={count.data}
        isRefetching={turns.isChanging || count.isFetching}
        onUpdatedFilter={(type) => void onUpdatedFilter(type)}
        onResetFilter={onResetFilter}
        onSubmitFilters={() => {
          setAreApplied(true);
          onSubmitFilters();
        }}
        onClose={onClose}
      />
    </FilterTurnsContext>
  );
}
