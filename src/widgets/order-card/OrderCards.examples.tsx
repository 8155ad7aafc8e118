import { useState } from 'react';
import {
  getIconForSimpleStatus,
  getOrderImagePattern,
  ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
  ORDER_IMAGE_PATTERN_DRAFT_OPACITY,
} from '@entities/order';
import { OrderAtWorkPulse, type RateMark } from '@libs/uikit-rn';
import { portrait } from '@libs/uikit-rn/kit-page/samples';
import { OrderCard, type OrderCardProps } from './card/OrderCard';

const [avatar, isOnline] = [portrait.uri, true];
const look = {
  backgroundImage: getOrderImagePattern('l'),
  backgroundImageOpacity: ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
};
const archiving = { isSwipable: true, toArchiveTitle: 'Убрать\nс главной' };

const cards: OrderCardProps[] = [
  {
    title: 'Заменить смеситель на кухне',
    status: 'Ждём предложений',
    icon: <OrderAtWorkPulse width={24} height={24} />,
    views: 24,
    replies: 4,
    updates: 3,
  },
  {
    title: 'Репетитор по английскому для подготовки к экзамену в июне, два раза в неделю',
    status: 'Ангелина Морозова-Александровская',
    icon: getIconForSimpleStatus({ status: 'orderFinished', profile: { avatar, isOnline } }),
    views: 1061,
    replies: 9,
    updates: 128,
  },
  {
    title: 'Собрать шкаф',
    status: 'Заказ отменён',
    icon: getIconForSimpleStatus({ status: 'orderCanceled' }),
    ...archiving,
  },
];

export const Orders = () =>
  cards.map((card) => <OrderCard key={card.title} orderId={card.title} {...look} {...card} />);

export const Draft = () => (
  <OrderCard
    title="Уборка квартиры"
    isDraft
    toArchiveTitle="Удалить"
    backgroundImage={look.backgroundImage}
    backgroundImageOpacity={ORDER_IMAGE_PATTERN_DRAFT_OPACITY}
  />
);

export function ToReview() {
  const [mark, setMark] = useState<RateMark>();
  const card = { ...cards[0]!, ...look, status: 'Заказ выполнен', updates: 0, isRatingVisible: true };
  return (
    <>
      <OrderCard {...card} orderId="1" reviewRating={mark} onRatingChange={setMark} />
      <OrderCard {...card} orderId="2" reviewRating="5+" />
    </>
  );
}
