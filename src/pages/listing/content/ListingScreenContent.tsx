import type { InfiniteData } from '@tanstack/react-query';
import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { type ListingProfilesPage, useFilterProfilesWithComplain } from '@entities/profile';
import type { WizardListingFiltersBlockType } from '@features/wizard';
import {
  createStyleSheet,
  Divider,
  IntersectionObserverContext,
  type ListRef,
  useStyleSheet,
} from '@libs/uikit-rn';
import { ListingFiltersHeaderBlocks } from '../filters/ListingFiltersHeaderBlocks';
import { ListingContainerWithHeader } from '../frame/ListingContainerWithHeader';
import { ListingEmptyResult } from '../frame/ListingEmptyResult';
import { ListingError } from '../frame/ListingError';
import { ListingFooter } from '../frame/ListingFooter';
import { ListingSkeleton } from '../frame/ListingSkeleton';
import { listCards } from '../listingPages';
import { HeaderSpace, HIDDEN_HEADER } from './HeaderSpace';
import { idOf, ListingCards } from './ListingCards';
import { type ListingActionsSettings, useListingActions } from './useListingActions';
import { useListScroll } from './useListScroll';

export type ListingHandle = { scrollTop: () => void };

type ListingScreenContentProps = ListingActionsSettings & {
  handle: Ref<ListingHandle>;
  /** The server's name for the service. */
  service: string | undefined;
  /** Whether any filter is set. */
  hasAnswers: boolean;
  data: InfiniteData<ListingProfilesPage> | undefined;
  /** Nothing could be loaded. */
  isError: boolean;
  isLoading: boolean;
  isFetchingNextPage: boolean;
  isNextPageLost: boolean;
  onEndReached: () => void;
  onFiltersOpen: (type?: WizardListingFiltersBlockType) => void;
  onResetFilters: () => void;
  onRefetchAfterError: () => void;
};

const hitSettings = { minVisiblePercent: 50, minFillViewportPercent: 50 };

export function ListingScreenContent({
  handle,
  service,
  hasAnswers,
  data,
  isError,
  isLoading,
  isFetchingNextPage,
  isNextPageLost,
  onEndReached,
  onFiltersOpen,
  onResetFilters,
  onRefetchAfterError,
  ...settings
}: ListingScreenContentProps) {
  const styles = useStyleSheet(sheet);
  const { serviceId, serviceName, wizardSessionId, totalCount = 0 } = settings;
  const actions = useListingActions(settings);
  const list = useRef<ListRef>(null);
  const headerHeight = useSharedValue(0);
  useImperativeHandle(handle, () => ({
    scrollTop: () => void list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));

  const listed = useMemo(() => listCards(data?.pages ?? []), [data]);
  const cards = useFilterProfilesWithComplain(listed, idOf);
  const hasCards = cards.length > 0;
  const { scrollOffset, listHeight, listProps } = useListScroll(hasCards);
  const hasChips = !isLoading && Boolean(wizardSessionId && data) && (hasCards || hasAnswers);
  const emptyOffset = useDerivedValue(() => headerHeight.get() - HIDDEN_HEADER * (hasAnswers ? 1 : 2));
  const observed = useMemo(
    () => ({
      scrollOffset,
      scrollHeight: listHeight,
      hitSettings,
      getScrollableNode: () => list.current?.getScrollableNode(),
    }),
    [scrollOffset, listHeight],
  );

  return (
    <IntersectionObserverContext value={observed}>
      <ListingContainerWithHeader
        headerHeight={headerHeight}
        specialistCount={data?.pages[0]?.totalCount}
        serviceName={serviceName ?? service}
        scrollOffset={scrollOffset}
        stickyContentHeader={
          hasChips && (
            <View style={styles.chips}>
              <ListingFiltersHeaderBlocks
                serviceId={serviceId}
                sessionId={wizardSessionId}
                onFiltersOpen={onFiltersOpen}
              />
              <Divider />
            </View>
          )
        }
      >
        {(isLoading || isError) && <HeaderSpace headerHeight={headerHeight} />}
        {isLoading && !isError && <ListingSkeleton />}
        {isError && <ListingError onPressRefetch={onRefetchAfterError} />}
        {hasCards && (
          <ListingCards
            {...listProps}
            ref={list}
            cards={cards}
            prepsCount={totalCount}
            headerHeight={headerHeight}
            hasFilters={Boolean(wizardSessionId)}
            isFetchingNextPage={isFetchingNextPage}
            isNextPageLost={isNextPageLost}
            onEndReached={onEndReached}
            actions={actions}
          />
        )}
        {data && !hasCards && (
          <ListingEmptyResult headerOffset={emptyOffset} isFiltered={hasAnswers} onReset={onResetFilters} />
        )}
        {hasCards && <ListingFooter scrollOffset={scrollOffset} onCreateButtonPress={actions.describeJob} />}
      </ListingContainerWithHeader>
    </IntersectionObserverContext>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  chips: {
    // At fractional positions, there would be a gap below the header.
    marginTop: -1,
    paddingTop: 1,
    backgroundColor: colors.g100,
    borderTopLeftRadius: radii.xxl,
    borderTopRightRadius: radii.xxl,
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
}));
