import { memo, type Ref } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { ScrollEvent } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { useContextAtomValue } from '@entities/order-store';
import {
  createMicroBottomSheetScrollableComponent,
  createStyleSheet,
  IntersectionObserver,
  List,
  type ListRef,
  Loader,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useTrackListingPrepCardSeen, useTrackListingPrepClicked } from '@widgets/order-card';
import { OrderListingCard } from './OrderListingCard';
import { OrderPrigsTitle } from './OrderPrigsTitle';
import { DESCRIPTION_FINAL_STEP, TITLE_FINAL_STEP } from './useHeaderForPrigsBlock';
import { useNavigateToProfile } from './useNavigateToProfile';
import { useNextListingPage } from './useNextListingPage';

const ListingList = createMicroBottomSheetScrollableComponent('FlashList', List<Row>);

type Row = { kind: 'listingHeader' } | { kind: 'listingItem'; profileId: string };

const rowsOf = (ids: readonly string[]): Row[] =>
  ids.length === 0
    ? []
    : [{ kind: 'listingHeader' }, ...ids.map((profileId) => ({ kind: 'listingItem', profileId }) as const)];
const keyOf = (row: Row) => (row.kind === 'listingItem' ? `${row.kind}-${row.profileId}` : row.kind);
const kindOf = ({ kind }: Row) => kind;

type OrderPrigsAndListingListProps = {
  ref: Ref<ListRef>;
  onLayout: (event: LayoutChangeEvent) => void;
  /** Runs on the UI thread. */
  onScrollWorklet: (event: ScrollEvent) => void;
  /** The first rows are drawn. */
  onLoad: () => void;
};

/** Everybody who suits the order. */
export const OrderPrigsAndListingList = memo(function OrderPrigsAndListingList(
  list: OrderPrigsAndListingListProps,
) {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const ids = useContextAtomValue(({ lists }) => lists.listing);
  const hasNextPage = useContextAtomValue(({ listingTotal }) => listingTotal.hasNextPage);
  const trackSeen = usePersistCallback(useTrackListingPrepCardSeen());
  const trackClicked = useTrackListingPrepClicked();
  const navigateToProfile = useNavigateToProfile();
  const openProfile = usePersistCallback((profileId: string) => {
    trackClicked(profileId);
    navigateToProfile(profileId, 'listing_main');
  });
  return (
    <ListingList
      {...list}
      testID="order-listing"
      recycleItems
      data={rowsOf(ids)}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={({ item }) =>
        item.kind === 'listingItem' ? (
          <ListingRow profileId={item.profileId} onSeen={trackSeen} onPress={openProfile} />
        ) : (
          <OrderListingTitleConnected />
        )
      }
      estimatedItemSize={300}
      drawDistance={350}
      onEndReached={useNextListingPage()}
      onEndReachedThreshold={0.1}
      ListFooterComponent={
        hasNextPage ? (
          <View style={styles.nextPage}>
            <Loader width={32} height={32} color="g450" />
          </View>
        ) : null
      }
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
    />
  );
});

function OrderListingTitleConnected() {
  const styles = useStyleSheet(sheet);
  const totalCount = useContextAtomValue(({ listingTotal }) => listingTotal.totalCount);
  return (
    <OrderPrigsTitle
      title={TITLE_FINAL_STEP}
      titleWithDots={false}
      statusDescription={DESCRIPTION_FINAL_STEP}
      counterValue={totalCount}
      withVisibleCounter={false}
      withoutAnimation
      style={styles.title}
    />
  );
}

type ListingRowProps = {
  profileId: string;
  onSeen: (profileId: string) => void;
  onPress: (profileId: string) => void;
};

const ListingRow = memo(function ListingRow({ profileId, onSeen, onPress }: ListingRowProps) {
  const styles = useStyleSheet(sheet);
  return (
    <IntersectionObserver onVisible={() => onSeen(profileId)} style={styles.row}>
      <OrderListingCard profileId={profileId} onPress={onPress} />
    </IntersectionObserver>
  );
});

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  content: { paddingHorizontal: 24 },
  title: { paddingBottom: spaces[7] },
  row: { paddingBottom: spaces[12] },
  nextPage: { width: '100%', height: 64, alignItems: 'center', justifyContent: 'center' },
}));
