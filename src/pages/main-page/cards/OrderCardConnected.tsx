import { useVeltoRoute } from '@libs/navigation';
import { IntersectionObserver, type RateMark } from '@libs/uikit-rn';
import { getOrderSharedId, OrderCard } from '@widgets/order-card';
import { trackHomeOrderShown } from '../trackers';
import type { OpenedOrder } from '../useOrderOpening';
import { type CardOrder, readOrder } from './orderFacts';
import { PublicationWatch } from './PublicationWatch';

type OrderCardConnectedProps = {
  order: CardOrder;
  title: string;
  onCardPress: (order: OpenedOrder) => void;
  onArchive: (orderId: string) => void;
  onRatingChange: (rating: RateMark, url: string) => void;
  onCardPressWorklet: () => void;
};

export function OrderCardConnected({
  order,
  title,
  onCardPress,
  onArchive,
  onRatingChange,
  onCardPressWorklet,
}: OrderCardConnectedProps) {
  const { key: routeKey } = useVeltoRoute();
  const { _id: orderId } = order;
  const { card, linkToRate, isNotYetPublished } = readOrder(order);
  const open = () =>
    onCardPress({
      orderId,
      title,
      wizardSessionId: order.wizardSession,
      viewsCount: card.views,
      repliesCount: card.replies,
    });
  return (
    <IntersectionObserver onVisible={() => trackHomeOrderShown({ order_id: orderId })}>
      <OrderCard
        {...card}
        sharedId={getOrderSharedId(orderId)}
        routeKey={routeKey}
        title={title}
        isSwipable={order.canBeArchived === true}
        toArchiveTitle={'Убрать\nс главной'}
        onPress={open}
        onPressWorklet={onCardPressWorklet}
        onArchivePress={() => onArchive(orderId)}
        onRatingChange={linkToRate ? (rating) => onRatingChange(rating, linkToRate) : undefined}
        testID={`order_card_${orderId}`}
      />
      {isNotYetPublished && <PublicationWatch orderId={orderId} />}
    </IntersectionObserver>
  );
}
