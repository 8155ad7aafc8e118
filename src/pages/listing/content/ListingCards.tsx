import type { Ref } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { ListedProfile } from '@entities/profile';
import {
  AnimatedList,
  createStyleSheet,
  type ListRef,
  Loader,
  TryAgain,
  useBarHeightWithoutDescription,
  useStyleSheet,
} from '@libs/uikit-rn';
import { LISTING_FILTERS_HEADER_BLOCKS_HEADING } from '../filters/ListingFiltersHeaderBlocks';
import { HeaderSpace } from './HeaderSpace';
import { ListingItem } from './ListingItem';
import type { useListingActions } from './useListingActions';
import type { useListScroll } from './useListScroll';

/** The height of the filters and the line below them. */
const CHIPS_HEIGHT = LISTING_FILTERS_HEADER_BLOCKS_HEADING + 1;

export const idOf = ({ profileId }: ListedProfile) => profileId;

type ListingCardsProps = ReturnType<typeof useListScroll>['listProps'] & {
  ref: Ref<ListRef>;
  cards: ListedProfile[];
  /** The total number of specialists in the listing. */
  prepsCount: number;
  headerHeight: SharedValue<number>;
  hasFilters: boolean;
  isFetchingNextPage: boolean;
  isNextPageLost: boolean;
  /** Loads the next page, also if that has failed before. */
  onEndReached: () => void;
  actions: ReturnType<typeof useListingActions>;
};

export function ListingCards({
  cards,
  prepsCount,
  headerHeight,
  hasFilters,
  isFetchingNextPage,
  isNextPageLost,
  onEndReached,
  actions,
  ...list
}: ListingCardsProps) {
  const styles = useStyleSheet(sheet);
  const barHeight = useBarHeightWithoutDescription(false);
  return (
    <AnimatedList
      {...list}
      testID="listing-list"
      recycleItems
      data={cards}
      keyExtractor={idOf}
      estimatedItemSize={300}
      extraData={prepsCount}
      renderItem={({ item, index }) => (
        <ListingItem item={item} index={index} prepsCount={prepsCount} actions={actions} />
      )}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.1}
      ListHeaderComponent={<HeaderSpace headerHeight={headerHeight} more={hasFilters ? CHIPS_HEIGHT : 0} />}
      ListFooterComponent={
        <View style={{ paddingBottom: barHeight }}>
          {isNextPageLost && (
            <TryAgain isTrying={isFetchingNextPage} onPress={onEndReached} style={styles.failure} />
          )}
          {isFetchingNextPage && !isNextPageLost && (
            <View style={styles.nextPage}>
              <Loader width={32} height={32} color="g450" />
            </View>
          )}
        </View>
      }
      style={styles.list}
    />
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  list: { flex: 1, backgroundColor: colors.g200 },
  failure: { paddingVertical: 24 },
  nextPage: { height: 64, alignItems: 'center', justifyContent: 'center' },
}));
