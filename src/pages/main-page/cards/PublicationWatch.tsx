import { useSubscription } from '@core/network';
import { selectToggleBO } from '@entities/order';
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
        if (selectToggleBO(data).isPublished) void fetchAgain();
      },
    },
  );
  return null;
}
