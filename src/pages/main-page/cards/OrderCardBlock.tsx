import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, type RateMark, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { PADDING_BODY } from '@widgets/order-card';
import { useMainScreenContext } from '../MainScreenContext';
import type { OrdersNode } from '../mainScreenList';
import { getFloatingInputHeight, useMainScreenHeaderInsets } from '../mainScreenSizes';
import type { OrderOpening } from '../useOrderOpening';
import { DraftCardConnected } from './DraftCardConnected';
import { OrderCardConnected } from './OrderCardConnected';

type OrderCardBlockProps = OrderOpening & {
  card: OrdersNode;
  onOrderArchive: (orderId: string) => void;
};

/** One of the customer's orders or drafts. */
export const OrderCardBlock = memo(function OrderCardBlock({
  card,
  onCardPressWorklet,
  onOrderOpen,
  onOrderArchive,
}: OrderCardBlockProps) {
  const { navigate } = useVeltoNavigation();
  useSearchAboveCards();
  const rate = (rating: RateMark, url: string) =>
    navigate(SCREENS.ORDER.REVIEW, { rating, url, fromSection: 'main_screen' });
  return (
    <View style={useStyleSheet(sheet).row}>
      {card.__typename === 'VoverOOrdersCardDraft' && <DraftCardConnected key={card.sessionId} card={card} />}
      {card.order && (
        <OrderCardConnected
          key={card.order._id}
          order={card.order}
          title={card.title ?? ''}
          onCardPress={onOrderOpen}
          onArchive={onOrderArchive}
          onRatingChange={rate}
          onCardPressWorklet={onCardPressWorklet}
        />
      )}
    </View>
  );
});

/** Sets how far to scroll to hide the search field, which is directly above the cards. */
function useSearchAboveCards(): void {
  const position = useMainScreenContext((values) => values.mainFakeInputPosition);
  const { height } = useMainScreenHeaderInsets();
  const { spaces } = useTheme();
  const end = height + spaces[5] + getFloatingInputHeight();
  useEffect(() => position.set(end), [end, position]);
}

const sheet = createStyleSheet(() => ({ row: { paddingHorizontal: PADDING_BODY } }));
