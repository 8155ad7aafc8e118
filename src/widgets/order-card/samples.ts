// Sample data for examples and the benchmark.
import { getOrderImagePattern, ORDER_IMAGE_PATTERN_DEFAULT_OPACITY } from '@entities/order';
import type { OrderCardProps } from './card/OrderCard';
import { getOrderSharedId } from './sharedIds';

/** A card as on the main screen: it can be swiped, and turns into the order's screen. */
export const anOrderCard = (orderId: string): OrderCardProps => ({
  orderId,
  sharedId: getOrderSharedId(orderId),
  routeKey: 'main',
  title: 'Заменить смеситель на кухне',
  status: 'Ждём предложений',
  views: 24,
  replies: 4,
  updates: 3,
  isSwipable: true,
  toArchiveTitle: 'Убрать\nс главной',
  backgroundImage: getOrderImagePattern('l'),
  backgroundImageOpacity: ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
});
