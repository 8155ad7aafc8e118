import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ScrollEvent, useSharedValue } from 'react-native-reanimated';
import { useUserGeo } from '@entities/geo';
import { useFullProfile } from '@entities/profile';
import type { useReviewsList } from '@entities/review';
import { type SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  Coverable,
  createMicroBottomSheetScrollableComponent,
  createStyleSheet,
  List,
  type ListRef,
  MicroBottomSheet,
  NavigationBarPlaceholder,
  useBottomPadding,
  useStyleSheet,
} from '@libs/uikit-rn';
import { DividerWrap } from './DividerWrap';
import { DEFAULT_FILTER_CHIP_HEIGHT, FiltersChips } from './filters/FiltersChips';
import { useFilterServices } from './filters/filterServices';
import { ReviewsFiltersBottomSheet } from './filters/ReviewsFiltersBottomSheet';
import { useFiltersHeaderAnimation } from './filters/useFiltersHeaderAnimation';
import { ReviewsHistogram } from './ReviewsHistogram';
import { joinReviews, type ReviewsListEntry, ReviewsListRow } from './ReviewsListRow';
import { useListFilters } from './useListFilters';
import { useReviewActions } from './useReviewActions';
import { useReviewsListAnalytics } from './useReviewsListAnalytics';
import { useReviewsSheetHeight } from './useReviewsSheetHeight';
import { useSearchedAndAnotherReviewsList } from './useSearchedAndAnotherReviewsList';

const SheetList = createMicroBottomSheetScrollableComponent('FlashList', List<ReviewsListEntry>);
const NONE: never[] = [];
const keyOf = (entry: ReviewsListEntry, index: number) => entry.id || `${index}`;

/** All reviews of a specialist. */
export function ReviewsList() {
  const { params } = useVeltoRoute<typeof SCREENS.PROFILE.REVIEWS_LIST>();
  const { profileId, orderId, veerAnalyticsInfo, listingAnalyticsInfo, servicesIds, wizardSessionId } =
    params;
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { data: profile } = useFullProfile({ profileId, orderId, wizardSessionId, geoCityId });
  const { data: services } = useFilterServices({ profileId, orderId });
  const { filters, setFilters } = useListFilters({
    sortings: profile?.availableReviewsSorts ?? NONE,
    services,
  });
  const [isFiltersOpen, setIsFiltersOpen] = useState(false);
  const analytics = useReviewsListAnalytics(params);
  const { searchedReviews, anotherReviews, histogram, fetchMoreReviews } = useSearchedAndAnotherReviewsList({
    profileId,
    sorting: filters.sorting,
    selectedServices: filters.services,
    allServices: services ?? NONE,
    servicesIds: servicesIds ?? NONE,
    wizardSessionId,
    onLoadMoreReviews: analytics.trackMoreLoaded,
    onUpdatedData: analytics.trackShown,
  });
  const actions = useReviewActions({
    profileId,
    orderId: orderId ?? '',
    veerAnalyticsInfo,
    listingAnalyticsInfo,
    profile,
    analyticsFetchers: analytics.analyticsFetchers,
  });

  const entries = joinReviews(searchedReviews, anotherReviews);

  const list = useRef<ListRef>(null);
  const scrollOffset = useSharedValue(0);
  const followScroll = ({ contentOffset }: ScrollEvent) => {
    'worklet';
    scrollOffset.set(contentOffset.y);
  };
  const { headerStyle, onLayoutFiltersHeader } = useFiltersHeaderAnimation({ scrollOffset });
  const height = useReviewsSheetHeight();
  const paddingBottom = useBottomPadding();
  return (
    <>
      <MicroBottomSheet label="Отзывы" onClosed={useScreenRemoval()}>
        <Coverable isCovered={isFiltersOpen} style={[styles.content, { height }]}>
          <FiltersChips
            sorting={filters.sorting}
            selectedServices={filters.services}
            onOpenFilters={(section) => {
              setIsFiltersOpen(true);
              analytics.trackFiltersShown(section, filters);
            }}
            onLayout={onLayoutFiltersHeader}
            style={headerStyle}
          />
          <SheetList
            ref={list}
            recycleItems
            data={entries}
            keyExtractor={keyOf}
            getItemType={(entry) => ('type' in entry ? entry.type : entry.__typename)}
            renderItem={({ item, index, data }) => (
              <ReviewsListRow entry={item} previous={data[index - 1]} actions={actions} />
            )}
            estimatedItemSize={216}
            onEndReached={fetchMoreReviews}
            onEndReachedThreshold={0.1}
            onScrollWorklet={followScroll}
            showsVerticalScrollIndicator={false}
            ListHeaderComponent={
              <ListHeaderComponent filtersChipsHeight={DEFAULT_FILTER_CHIP_HEIGHT} histogram={histogram} />
            }
            contentContainerStyle={{ paddingBottom }}
          />
        </Coverable>
      </MicroBottomSheet>
      {isFiltersOpen && (
        <ReviewsFiltersBottomSheet
          profileId={profileId}
          orderId={orderId}
          wizardSessionId={wizardSessionId}
          sorting={filters.sorting}
          selectedServices={filters.services}
          onClose={() => setIsFiltersOpen(false)}
          onSaveFilters={(sorting, chosen) => {
            setFilters({ sorting, services: chosen });
            setIsFiltersOpen(false);
            void list.current?.scrollToOffset({ offset: 0, animated: false });
          }}
          onUpdateSorting={analytics.trackSortingEdited}
          onCheckPservice={analytics.trackServiceEdited}
        />
      )}
      <NavigationBarPlaceholder />
    </>
  );
}

type ListHeaderProps = {
  filtersChipsHeight: number;
  histogram: ReturnType<typeof useReviewsList>['histogram'];
};

/** Starts below the filters, which are on top of the list. */
function ListHeaderComponent({ filtersChipsHeight, histogram }: ListHeaderProps) {
  const { header } = useStyleSheet(sheet);
  return (
    <View style={[header, { marginTop: filtersChipsHeight }]}>
      <ReviewsHistogram marks={histogram} />
      <DividerWrap hasVerticalPadding hasHorizontalPadding />
    </View>
  );
}

const styles = StyleSheet.create({ content: { overflow: 'hidden' } });
const sheet = createStyleSheet(({ theme: { grids } }) => ({
  header: { paddingTop: grids.containerVerticalContent },
}));
