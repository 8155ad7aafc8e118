import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { webSite } from '@core/endpoints';
import { NBSP } from '@core/russian';
import { Icon24DotsMenu } from '@libs/uikit-rn';
import { Rate } from './Rate';
import { ReviewItem } from './ReviewItem';

const works = ['tap', 'pipe', 'clean', 'book'];
const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const picture = `${webSite}/pictures/works/${works[index % works.length]}?n=${index}`;
    return { urlPreview: `${picture}&width=150&height=150`, urlOriginal: picture };
  });

/** As on a screen, which adds the space around it. */
const Review = (given: Partial<ComponentProps<typeof ReviewItem>>) => (
  <View style={{ marginBottom: 16 }}>
    <ReviewItem
      authorName="Мария"
      date="14 мая"
      mark="5+"
      reviewText="Приехал вовремя, всё объяснил и сделал за час. Рекомендую!"
      {...given}
    />
  </View>
);

export const Whole = () => (
  <Review
    services={{ main: [{ name: 'замена смесителя' }], other: [{ name: 'устранение протечки' }] }}
    orderPrice={`1${NBSP}800${NBSP}₽`}
    photos={photos(3)}
    reply="Мария, спасибо! Если что-то понадобится, пишите ☺"
    HeaderAppendIcon={<Icon24DotsMenu />}
  />
);

export const LongText = () => (
  <Review
    mark="4"
    services={{ main: [{ name: 'Сантехнические работы' }], other: [] }}
    reviewText="Сергей приехал точно в назначенное время, посмотрел на кран и сразу понял, в чём дело. Старый смеситель снял за десять минут, новый поставил аккуратно, проверил все соединения и показал, как им пользоваться. После работы вытер воду и забрал мусор с собой.&#10;&#10;Через неделю я позвонила ещё раз: под раковиной что-то капало. Он приехал вечером того же дня, подтянул гайку и денег не взял."
  />
);

export const OnlyAMark = () => (
  <Review mark="5" reviewText="" services={{ main: [{ name: 'Замена смесителя' }], other: [] }} />
);

export const NoName = () => <Review authorName="" mark="2" reviewText="Не приехал." />;

export const Photos = () => [1, 6, 8].map((count) => <Review key={count} photos={photos(count)} />);

export const Marks = () =>
  (['', '1', '2', '3', '4', '5', '5+'] as const).map((mark) => <Rate key={mark} mark={mark} />);
