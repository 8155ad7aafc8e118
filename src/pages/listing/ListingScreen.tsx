import { keepPreviousData, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { useMount, usePersistCallback, useQueryCallbacks, useRefetchFailed } from '@core/hooks';
import { capitalize } from '@core/russian';
import { useUserGeo } from '@entities/geo';
import {
  selectListingProfilesBeforeOrder,
  selectListingProfilesTotalCount,
  useInfiniteListingProfilesBeforeOrderQuery,
} from '@entities/profile';
import {
  selectWizardListingFiltersInfo,
  useWizardListingFiltersQuery,
  type WizardListingFiltersBlockType,
} from '@features/wizard';
import { SCREENS, useVeltoRoute } from '@libs/navigation';
import { NavigationBarPlaceholder, showFailure, useStatusBarStyle } from '@libs/uikit-rn';
import { useServiceByIdQuery } from './api/ServiceById.generated';
import { type ListingHandle, ListingScreenContent } from './content/ListingScreenContent';
import { ListingFiltersScreen } from './filters/ListingFiltersScreen';
import { wizardFilterLocalQueryKey } from './filters/localFilters';
import { WhiteOverlay } from './frame/WhiteOverlay';
import {
  type ListingPrepCardAnalytics,
  seamlessOrderBase,
  useListingScreenAnalytics,
} from './listingAnalytics';
import { useListingContext } from './ListingContext';
import { nextPage } from './listingPages';
import { listingRequest } from './listingRequest';
import { useFiltersSession } from './useFiltersSession';

export type ListingParams = {
  /** The branch that the service belongs to. */
  projectId: string;
  serviceId: string | number;
  /** Starts with a capital letter. If it is missing, it is loaded from the server. */
  serviceName?: string;
  /** Where the listing was opened from. */
  fromSection: string;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.LISTING]: ListingParams;
  }
}

const { getKey: getListingKey } = useInfiniteListingProfilesBeforeOrderQuery;

/** Specialists who offer a service, before the customer has described what exactly they need. */
export function ListingScreen() {
  const { params } = useVeltoRoute<typeof SCREENS.ROOT.LISTING>();
  const { projectId, fromSection } = params;
  const serviceId = String(params.serviceId);
  const queryClient = useQueryClient();
  const cityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const searchSessionId = useListingContext((listing) => listing.searchSessionId);
  const updateSearchSessionId = useListingContext((listing) => listing.updateSearchSessionId);
  const analytics = useListingScreenAnalytics();
  const content = useRef<ListingHandle>(null);

  useStatusBarStyle({ barStyle: 'dark-content' });
  useMount(() => {
    updateSearchSessionId();
    const dropLocalFilters = () => queryClient.removeQueries({ queryKey: wizardFilterLocalQueryKey });
    dropLocalFilters();
    return dropLocalFilters;
  });

  const { sessionId, isLost, fetchSession, findSession } = useFiltersSession(serviceId);
  const filtersRequest = { input: { serviceId, sessionId } };
  const { data: filters } = useWizardListingFiltersQuery(filtersRequest, {
    enabled: Boolean(sessionId),
    select: selectWizardListingFiltersInfo,
    notifyOnChangeProps: ['data'],
  });

  const request = listingRequest({ sessionId, serviceId, projectId, cityId });
  const listingKey = getListingKey(request);
  const listing = useInfiniteListingProfilesBeforeOrderQuery(request, {
    enabled: Boolean(sessionId),
    select: selectListingProfilesBeforeOrder,
    getNextPageParam: nextPage,
    placeholderData: keepPreviousData,
  });
  const totalCount = listing.data?.pages[0]?.totalCount;

  const refetchFailed = useRefetchFailed();
  /** A new session is loading, and with it different specialists. */
  const [isRenewing, setIsRenewing] = useState(false);
  useQueryCallbacks(listingKey, {
    onSuccess: ({ pages }) => {
      analytics.trackPageListingShown({
        fromSection,
        order: seamlessOrderBase({ projectId, cityId, serviceId }),
        totalCount: selectListingProfilesTotalCount(pages[0]),
        searchSessionId: updateSearchSessionId(),
      });
      setIsRenewing(false);
    },
    onError: () => setIsRenewing(false),
  });
  /** Resets the answers and returns to the first page. */
  const renew = usePersistCallback(async () => {
    setIsRenewing(true);
    const hasBegun = await fetchSession({ forceNew: true });
    if (hasBegun) return;
    setIsRenewing(false);
    showFailure();
  });

  const { data: fetchedName } = useServiceByIdQuery(
    { id: [serviceId] },
    {
      enabled: !params.serviceName,
      select: ({ services }) => capitalize(services?.[0]?.name ?? ''),
      notifyOnChangeProps: ['data'],
    },
  );

  /** The open filters: all of them, or those of one type. */
  const [openFilters, setOpenFilters] = useState<{ type?: WizardListingFiltersBlockType }>();
  const [isSubmitting, setIsSubmitting] = useState(false);
  async function submitFilters(): Promise<void> {
    setIsSubmitting(true);
    content.current?.scrollTop();
    // The chips must show the applied filters. After a reset, the sheet may still have the old answers.
    const chosen = queryClient.getQueryData(wizardFilterLocalQueryKey);
    if (chosen?.wizardListingFiltersVoverO?.options?.sessionId === sessionId) {
      const queryKey = useWizardListingFiltersQuery.getKey(filtersRequest);
      await queryClient.cancelQueries({ queryKey }); // a response still on its way has the old answers
      queryClient.setQueryData(queryKey, chosen);
    }
    await queryClient.resetQueries({ queryKey: listingKey, exact: true });
    setIsSubmitting(false);
  }

  const withSearch = (card: ListingPrepCardAnalytics) => ({ ...card, searchSessionId });
  // Cards that have loaded stay, even if a later request fails.
  const hasFailed = !listing.data && (listing.isError || isLost) && !isRenewing;
  return (
    <>
      <ListingScreenContent
        handle={content}
        serviceId={serviceId}
        projectId={projectId}
        serviceName={params.serviceName || undefined}
        service={fetchedName || undefined}
        hasAnswers={filters?.hasAnswers ?? false}
        domain={filters?.domain}
        wizardSessionId={sessionId}
        totalCount={totalCount}
        data={isRenewing ? undefined : listing.data}
        isError={hasFailed}
        isLoading={listing.isPending || isRenewing}
        isFetchingNextPage={listing.isFetchingNextPage}
        isNextPageLost={listing.isFetchNextPageError}
        onEndReached={usePersistCallback(() => {
          if (listing.hasNextPage && !listing.isFetchingNextPage && !listing.isPlaceholderData)
            void listing.fetchNextPage();
        })}
        onFiltersOpen={usePersistCallback((type?: WizardListingFiltersBlockType) => setOpenFilters({ type }))}
        onListingPrepCardShown={usePersistCallback((card: ListingPrepCardAnalytics) =>
          analytics.trackListingPrepCardShown(withSearch(card)),
        )}
        onListingPrepCardClicked={usePersistCallback((card: ListingPrepCardAnalytics) =>
          analytics.trackListingPrepCardClicked(withSearch(card)),
        )}
        onFetchFiltersSessionId={findSession}
        onResetFilters={() => void renew()}
        // A new session would lose the chosen filters.
        onRefetchAfterError={() => void (sessionId ? refetchFailed() : renew())}
      />
      {openFilters && (
        <ListingFiltersScreen
          serviceId={serviceId}
          sessionId={sessionId}
          projectId={projectId}
          filterType={openFilters.type}
          onSubmitFilters={() => void submitFilters()}
          onResetFilters={renew}
          onClose={() => setOpenFilters(undefined)}
        />
      )}
      {isSubmitting && <WhiteOverlay />}
      <NavigationBarPlaceholder />
    </>
  );
}
