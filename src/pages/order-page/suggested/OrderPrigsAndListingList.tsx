import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import {
  createMicroBottomSheetScrollableComponent,
  createStyleSheet,
  List,
  Loader,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useContextAtomValue } from '../store/context';
import { useTrackListingPrepCardSeen, useTrackListingPrepClicked } from '../trackers';
import { OrderListingCard } from './OrderListingCard';
import { OrderPrigsTitle } from './OrderPrigsTitle';
import { DESCRIPTION_FINAL_STEP, TITLE_FINAL_STEP } from './useHeaderForPrigsBlock';
import { useNavigateToProfile } from './useNavigateToProfile';
import { useNextListingPage } from './useNextListingPage';
import { watchCards } from './watchCards';

const ListingList = createMicroBottomSheetScrollableComponent('FlashList', List<string>);
const itself = (id: string) => id;

/** In milliseconds. The sheet has opened by then, even if its list is slow. */
const RISEN_AFTER = 500;

/** Reports which cards the customer has seen, once the sheet has opened. */
function useSeenCards() {
  const trackSeen = usePersistCallback(useTrackListingPrepCardSeen());
  const [{ start, viewabilityConfigCallbackPairs }] = useState(() => watchCards(trackSeen));
  useEffect(() => {
    const timer = setTimeout(start, RISEN_AFTER);
    return () => clearTimeout(timer);
  }, [start]);
  return { viewabilityConfigCallbackPairs, onLoad: start };
}

/** How many more cards fit on the screen below the last one. */
const IN_SIGHT = 2;

/**
 * A new page arrives while the customer is scrolling. Its first cards are drawn one by one, so that the list
 * doesn't stutter.
 */
function useOneByOne(all: readonly string[]): readonly string[] {
  /** `before` contains the specialists listed before the new page. */
  const [{ count, before }, show] = useState({ count: all.length, before: all.length });
  useEffect(() => {
    if (count >= all.length) return undefined;
    const next = count < before + IN_SIGHT ? count + 1 : all.length;
    const timer = setTimeout(() => show({ count: next, before: next < all.length ? before : next }));
    return () => clearTimeout(timer);
  }, [all.length, count, before]);
  return count < all.length ? all.slice(0, count) : all;
}

/** All suitable specialists, in the sheet. */
export function OrderPrigsAndListingList() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const listing = useContextAtomValue(({ lists }) => lists.listing);
  const ids = useOneByOne(listing);
  const isWhole = ids === listing;
  const hasNextPage = useContextAtomValue(({ listingTotal }) => listingTotal.hasNextPage);
  const askForMore = useNextListingPage();
  const trackClicked = useTrackListingPrepClicked();
  const navigateToProfile = useNavigateToProfile();
  const openProfile = usePersistCallback((profileId: string) => {
    trackClicked(profileId);
    navigateToProfile(profileId, 'listing_main');
  });
  return (
    <ListingList
      {...useSeenCards()}
      recycleItems
      data={ids}
      keyExtractor={itself}
      renderItem={({ item }) => (
        <OrderListingCard profileId={item} onPress={openProfile} style={styles.card} />
      )}
      estimatedItemSize={300}
      drawDistance={350}
      onEndReached={isWhole ? askForMore : undefined}
      onEndReachedThreshold={0.1}
      ListHeaderComponent={ids.length > 0 ? OrderListingTitleConnected : null}
      ListFooterComponent={
        hasNextPage || !isWhole ? (
          <View style={styles.nextPage}>
            <Loader width={32} height={32} color="g450" />
          </View>
        ) : null
      }
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
    />
  );
}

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

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  content: { paddingHorizontal: 24 },
  title: { paddingBottom: spaces[7] },
  card: { paddingBottom: spaces[12] },
  nextPage: { width: '100%', height: 64, alignItems: 'center', justifyContent: 'center' },
}));
