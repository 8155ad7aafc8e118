import { useSubscription } from '@core/network';
import {
  type OrderPublicationSubscription,
  subscribeOrderPublicationSubscription,
} from '../api/OrderPublication.generated';
import { useInvalidateMainScreenQuery } from '../mainBlocksQuery';

/** Refetches the cards when specialists can see the order. A customer may return here before that. */
export function PublicationWatch({ orderId }: { orderId: string }): null {
  const fetchAgain = useInvalidateMainScreenQuery();
  useSubscription(
    subscribeOrderPublicationSubscription,
    { orderId },
    {
      enabled: true,
      onNext({ data }: { data: OrderPublicationSubscription }) {
        if (data.orders?.[0]?.processingDescriptionBlock?.toggleBO?.isPublished) void fetchAgain();
      },
    },
  );
  return null;
}
