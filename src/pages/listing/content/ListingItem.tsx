import { memo } from 'react';
import { type ListedProfile, ListingCard, listingCardArguments } from '@entities/profile';
import { createStyleSheet, IntersectionObserver, useStyleSheet } from '@libs/uikit-rn';
import { analyticsInfoOf } from '../listingAnalytics';
import { ListingMenuIconWithActions } from './ListingMenuIconWithActions';
import type { useListingActions } from './useListingActions';

type ListingItemProps = {
  item: ListedProfile;
  index: number;
  /** The total number of specialists in the listing. */
  prepsCount: number;
  actions: Omit<ReturnType<typeof useListingActions>, 'describeJob'>;
};

export const ListingItem = memo(function ListingItem({
  item,
  index,
  prepsCount,
  actions: { openProfile, trackCardShown, complain },
}: ListingItemProps) {
  const styles = useStyleSheet(sheet);
  const hasTopRadius = index > 0; // the first card is attached to the filters
  return (
    <IntersectionObserver onVisible={() => trackCardShown(item)} style={styles.place}>
      <ListingCard
        item={item}
        testID={`listing-item-${item.profileId}`}
        onPress={openProfile}
        style={[styles.card, hasTopRadius && styles.apart]}
        actionMenuIcon={
          <ListingMenuIconWithActions
            profileId={item.profileId}
            listingAnalyticsInfo={analyticsInfoOf(prepsCount, index + 1)}
            onComplainClicked={complain}
            onProfileOpen={() => openProfile(...listingCardArguments(item))}
          />
        }
      />
    </IntersectionObserver>
  );
});

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  place: { paddingBottom: spaces[1] },
  card: { borderBottomLeftRadius: radii.xxl, borderBottomRightRadius: radii.xxl },
  apart: { borderTopLeftRadius: radii.xxl, borderTopRightRadius: radii.xxl },
}));
