import { View } from 'react-native';
import { ListingCardGeo } from './ListingCardGeo';
import { ListingCardIndicators } from './ListingCardIndicators';
import { ListingCardPricesTree } from './ListingCardPricesTree';
import { RateAndReviews } from './RateAndReviews';
import { aPrice, remote, visits } from './samples';

const prices = [
  aPrice({ from: 1500, to: 2500 }, 'от и до'),
  aPrice({ from: 1500 }, 'только от'),
  aPrice({ to: 2500 }, 'только до'),
  aPrice({ from: 1500, edizm: null }, 'без единицы'),
  aPrice({}, 'без цены'),
].map((price) => ({ price }));
export const Prices = () => <ListingCardPricesTree prices={prices} />;
export const SmallPrices = () => <ListingCardPricesTree prices={prices.slice(0, 2)} titleSize="m" />;

export const Places = () => (
  <View style={{ gap: 16 }}>
    <ListingCardGeo geoGroup={[visits, remote]} />
    <ListingCardGeo geoGroup={[remote]} />
    <ListingCardGeo geoGroup={[{ ...visits, geoItems: [] }]} />
  </View>
);

export const Ratings = () => (
  <View style={{ gap: 16 }}>
    <ListingCardIndicators
      averageReviewsRank="4,9"
      reviewsCount={128}
      greatBadge={{ type: 'great', text: 'Хвалят' }}
    />
    <ListingCardIndicators averageReviewsRank="4,9" />
    <ListingCardIndicators reviewsCount={1} />
    <RateAndReviews rank="4,9" reviewsCount={22} />
    <RateAndReviews reviewsCount={0} textSize="s" />
  </View>
);
