import { memo } from 'react';
import Animated, { FadeIn, LinearTransition } from 'react-native-reanimated';
import { useInvokeOnce, useQueue } from '@core/hooks';
import { createStyleSheet, Divider, TouchableScale, useStyleSheet } from '@libs/uikit-rn';
import { useContextAtomValue } from '../store/context';
import { OrderRepliesCard } from './OrderRepliesCard';
import { TypingHandler } from './TypingHandler';

const entering = FadeIn.duration(300);
const moving = LinearTransition.duration(300);

/** Milliseconds between cards. */
const STAGED_INTERVAL = 500;
const USUAL_INTERVAL = 30;

const itself = (profileId: string) => profileId;

type Reports = {
  onReplyShown: (profileId: string) => void;
  onTyping: (profileId: string) => void;
};
/** A ref, so that a new handler doesn't render the cards. */
type Presses = { onCardPressRef: { readonly current: (profileId: string) => void } };

type OrderRepliesListProps = Reports & Presses & { withAppearanceAnimation: boolean };

/** Specialists who have replied, and those writing their first reply. They appear one by one. */
export const OrderRepliesList = memo(function OrderRepliesList({
  withAppearanceAnimation,
  ...handlers
}: OrderRepliesListProps) {
  const items = useContextAtomValue(({ lists }) => lists.repliesWithWriting);
  const pinned = useContextAtomValue(({ lists }) => lists.pinned);
  const { queue } = useQueue({
    items,
    compareFunc: itself,
    interval: withAppearanceAnimation ? STAGED_INTERVAL : USUAL_INTERVAL,
    skipInitial: !withAppearanceAnimation,
  });
  const lastPinned = queue.findLast((profileId) => pinned.includes(profileId));
  return (
    <Animated.View layout={moving}>
      {queue.map((profileId) => (
        <OrderRepliesListItem
          key={profileId}
          profileId={profileId}
          hasDivider={profileId === lastPinned && profileId !== queue.at(-1)}
          {...handlers}
        />
      ))}
    </Animated.View>
  );
});

type OrderRepliesListItemProps = Reports & Presses & { profileId: string; hasDivider: boolean };

const OrderRepliesListItem = memo(function OrderRepliesListItem({
  profileId,
  hasDivider,
  onCardPressRef,
  ...reports
}: OrderRepliesListItemProps) {
  const styles = useStyleSheet(sheet);
  return (
    <TouchableScale entering={entering} layout={moving} onPress={() => onCardPressRef.current(profileId)}>
      <OrderRepliesCardWrapper profileId={profileId} {...reports} />
      {hasDivider && <Divider style={styles.divider} />}
    </TouchableScale>
  );
});

const OrderRepliesCardWrapper = memo(function OrderRepliesCardWrapper({
  profileId,
  onReplyShown,
  onTyping,
}: Reports & { profileId: string }) {
  const styles = useStyleSheet(sheet);
  const reportShown = useInvokeOnce(() => onReplyShown(profileId));
  return (
    <TypingHandler profileId={profileId} onVisible={reportShown} onTyping={() => onTyping(profileId)}>
      <OrderRepliesCard profileId={profileId} style={styles.card} />
    </TypingHandler>
  );
});

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  card: { marginBottom: spaces[6] },
  /** In the space below the card. */
  divider: { position: 'absolute', left: 0, right: 0, bottom: spaces[3] },
}));
