import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { listingWizardFiltersInvalid, type WizardListingFiltersBlockType } from '@features/wizard';
import { BottomBar, Button, Counter, Loader } from '@libs/uikit-rn';
import { trackListingPrepsShowClicked, useFilterAnalyticsBase } from './filterAnalytics';
import { useAreFiltersSettled } from './filterTurns';
import { readLocalFilters } from './localFilters';

type ListingFiltersSubmitProps = {
  totalCount: number | undefined;
  isRefetching: boolean;
  sessionId: string | undefined;
  serviceId: string;
  projectId: string | undefined;
  filterType?: WizardListingFiltersBlockType;
  setShowValidationsErrors: (showErrors: boolean) => void;
  onSubmitFilters: () => void;
};

/** Applies the filters, once the server has received all earlier changes. */
export function ListingFiltersSubmit({
  totalCount,
  isRefetching,
  filterType,
  setShowValidationsErrors,
  onSubmitFilters,
  ...listing
}: ListingFiltersSubmitProps) {
  const queryClient = useQueryClient();
  const base = useFilterAnalyticsBase(listing);
  const areSettled = useAreFiltersSettled();
  const [isAsked, setIsAsked] = useState(false);

  const submit = usePersistCallback(() => {
    setIsAsked(false);
    const { blocks } = readLocalFilters(queryClient) ?? {};
    if (listingWizardFiltersInvalid(blocks ?? [])) setShowValidationsErrors(true);
    else onSubmitFilters();
  });
  useEffect(() => {
    if (isAsked && areSettled) submit();
  }, [isAsked, areSettled, submit]);

  const isWaiting = totalCount === undefined || isRefetching || isAsked;
  return (
    <BottomBar testID="listing-filters-submit">
      <Button
        size="m"
        color="veltoBrand"
        testID="listing-check-profiles-button"
        trailing={
          isWaiting ? (
            <Loader width={20} height={20} color="g100" />
          ) : (
            <Counter isNew testID="listing-filters-counter">
              {totalCount}
            </Counter>
          )
        }
        onPress={() => {
          trackListingPrepsShowClicked({ listing_preps_count: totalCount ?? 0, ...base }, filterType);
          setIsAsked(true);
        }}
      >
        Посмотреть велто
      </Button>
    </BottomBar>
  );
}
