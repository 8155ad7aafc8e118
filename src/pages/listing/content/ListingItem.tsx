import { memo } from 'react';
import { registerEvent } from '@core/analytics';
import {
  type ListedProfile,
  ListingCard,
  listingCardArguments,
  profileAnalyticsFetcher,
} from '@entities/profile';
import { createStyleSheet, IntersectionObserver, useStyleSheet } from '@libs/uikit-rn';
import { analyticsInfoOf, LISTING_TYPE } from '../listingAnalytics';
import { type ListingMenuAction, ListingMenuIconWithActions } from './ListingMenuIconWithActions';
import type { useListingActions } from './useListingActions';

type ListingItemProps = {
  item: ListedProfile;
  index: number;
  /** The total number of specialists in the listing. */
  prepsCount: number;
  actions: Omit<ReturnType<typeof useListingActions>, 'describeJob'>;
};

const voiceActions = [{ name: 'complain', label: 'Пожаловаться' }];

export const ListingItem = memo(function ListingItem({
  item,
  index,
  prepsCount,
  actions: { openProfile, trackCardShown, complain },
}: ListingItemProps) {
  const styles = useStyleSheet(sheet);
  const hasTopRadius = index > 0; // the first card is attached to the filters
  const { profileId } = item;
  const listingAnalyticsInfo = analyticsInfoOf(prepsCount, index + 1);
  const track = (name: string, fields?: { action_id: ListingMenuAction }) =>
    registerEvent(name, { ...fields, from_section: LISTING_TYPE }, [
      profileAnalyticsFetcher({ profileId, listingAnalyticsInfo }),
    ]);
  const act = (actionId: ListingMenuAction) => {
    track('prep_action_clicked', { action_id: actionId });
    if (actionId === 'openProfile') openProfile(...listingCardArguments(item));
    else complain(profileId);
  };
  return (
    <IntersectionObserver onVisible={() => trackCardShown(item)} style={styles.place}>
      <ListingCard
        item={item}
        testID={`listing-item-${profileId}`}
        onPress={openProfile}
        // VoiceOver can't reach the menu, because the card is a single element.
        accessibilityActions={voiceActions}
        onAccessibilityAction={() => act('complain_about_profile')}
        style={[styles.card, hasTopRadius && styles.apart]}
        actionMenuIcon={
          <ListingMenuIconWithActions onShown={() => track('prep_menu_shown')} onPressAction={act} />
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
