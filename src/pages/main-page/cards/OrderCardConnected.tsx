import {
  getIconForSimpleStatus,
  getOrderImagePattern,
  getTitleForSimpleStatus,
  ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
} from '@entities/order';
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
  const { _id: orderId, wizardSession } = order;
  const { state, linkToRate, isNotYetPublished, isBeingPublished, ...facts } = readOrder(order);
  const open = () =>
    onCardPress({
      orderId,
      title,
      wizardSessionId: wizardSession,
      viewsCount: facts.views,
      repliesCount: facts.replies,
      isBeingPublished,
    });
  return (
    <IntersectionObserver onVisible={() => trackHomeOrderShown({ order_id: orderId })}>
      <OrderCard
        {...facts}
        orderId={orderId}
        sharedId={getOrderSharedId(orderId)}
        routeKey={routeKey}
        title={title}
        status={getTitleForSimpleStatus(state)}
        icon={getIconForSimpleStatus(state)}
        isSwipable={order.canBeArchived === true}
        toArchiveTitle={'Убрать\nс главной'}
        backgroundImage={getOrderImagePattern(wizardSession)}
        backgroundImageOpacity={ORDER_IMAGE_PATTERN_DEFAULT_OPACITY}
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
