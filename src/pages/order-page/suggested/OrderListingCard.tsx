import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BADGE_TYPE, SpecialistCard } from '@entities/profile';
import { useContextMapAtomValue, useContextMapAtomValueNullable } from '../store/context';
import { OrderListingCardStatus } from './OrderListingCardStatus';

type OrderListingCardProps = {
  profileId: string;
  onPress?: (profileId: string) => void;
  /** Shown at the end of the name's row. */
  actionMenuIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A suitable specialist, with prices and places. */
export const OrderListingCard = memo(function OrderListingCard({
  profileId,
  onPress,
  ...card
}: OrderListingCardProps) {
  const main = useContextMapAtomValue(({ profiles }) => profiles.main, profileId);
  const online = useContextMapAtomValue(({ profiles }) => profiles.online, profileId);
  const badges = useContextMapAtomValue(({ profiles }) => profiles.badges, profileId);
  const trustBadges = useContextMapAtomValue(({ profiles }) => profiles.trustBadges, profileId);
  // Some specialists don't state any.
  const prices = useContextMapAtomValueNullable(({ profiles }) => profiles.prices, profileId);
  const geoGroup = useContextMapAtomValueNullable(({ profiles }) => profiles.geoGroup, profileId);
  return (
    <SpecialistCard
      {...card}
      avatar={main.avatar}
      name={main.shortName}
      isVerified={badges.some(({ type }) => type === BADGE_TYPE.VERIFIED)}
      isOnline={online?.status === 'ONLINE'}
      status={<OrderListingCardStatus profileId={profileId} />}
      averageReviewsRank={main.averageReviewsRank}
      reviewsCount={main.reviewsCount}
      greatBadge={trustBadges.find(({ type }) => type === BADGE_TYPE.GREAT)}
      prices={prices?.prices}
      priceTitleSize="m"
      geoGroup={geoGroup}
      onPress={onPress && (() => onPress(profileId))}
    />
  );
});
