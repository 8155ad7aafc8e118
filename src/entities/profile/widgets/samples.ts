// Sample specialists for examples and tests.
import { portrait } from '@libs/uikit-rn/kit-page/samples';
import type { ListedProfile } from './ListingCard';
import type { ListingPrice } from './specialistTexts';

export const aPrice = (price: Partial<ListingPrice> = {}, name = 'замена смесителя'): ListingPrice => ({
  currency: { symbol: '₽', shortName: 'руб.' },
  edizm: { name: 'час' },
  service: { _id: name, name },
  from: null,
  to: null,
  isRange: false,
  ...price,
});

export const visits = {
  title: 'Выезжает к клиенту',
  geoType: 'DEPARTURE',
  geoItems: [
    { geoItemText: 'Парк культуры', metroLinesColors: ['d41317', '8d5b2d'] },
    { geoItemText: 'Химки' },
  ],
};
export const remote = {
  title: 'Работает дистанционно',
  geoType: 'REMOTE',
  geoItems: [{ geoItemText: 'Химки' }],
};

export const aListedProfile = (profile: Partial<ListedProfile> = {}): ListedProfile => ({
  itemIndex: 24,
  listingPrepPosition: 5,
  page: 2,
  profileId: '1001',
  profileShortName: 'Сергей Павлович',
  profileAvatar: portrait.uri,
  isOnline: true,
  isBanned: false,
  isVerified: true,
  onlineStatusText: 'Онлайн',
  profileStatus: 'Онлайн',
  profileReviewsCount: 128,
  profileAverageReviewsRank: '4,9',
  greatBadge: { type: 'great', text: 'Хвалят' },
  badges: ['verified', 'highly_praised'],
  pricesTreePreview: {
    prices: [
      { price: aPrice({ from: 1800 }) },
      { price: aPrice({ from: 1200, to: 2500 }, 'устранение протечки') },
    ],
  },
  geoGroup: [visits, remote],
  ...profile,
});

/** A specialist with nothing but a name. */
export const aNewcomer = (profile: Partial<ListedProfile> = {}): ListedProfile =>
  aListedProfile({
    profileAvatar: '',
    isOnline: false,
    isVerified: false,
    profileReviewsCount: 0,
    profileAverageReviewsRank: '',
    greatBadge: undefined,
    badges: [],
    pricesTreePreview: null,
    geoGroup: [],
    ...profile,
  });
