import { Pressable, View } from 'react-native';
import { Icon24DotsMenu, showToast, TOKENS } from '@libs/uikit-rn';
import { type ListedProfile, ListingCard } from './ListingCard';
import { aListedProfile, aNewcomer, aPrice, remote, visits } from './samples';

const menu = (
  <Pressable role="button" aria-label="Ещё" hitSlop={10}>
    <Icon24DotsMenu />
  </Pressable>
);

/** As in the list of specialists: a white block on a grey background. */
const card = (item: ListedProfile) => (
  <View style={{ marginHorizontal: -16, backgroundColor: TOKENS.colors.g200 }}>
    <ListingCard
      item={item}
      actionMenuIcon={menu}
      style={{ borderRadius: TOKENS.radius.xxl }}
      onPress={(_id, _index, _listing, { name }) => showToast(name)}
    />
  </View>
);
const unverified = {
  isVerified: false,
  isOnline: false,
  unverifiedBadge: { type: 'unverified', text: 'Паспорт не проверен' },
};
const renovation = aPrice(
  { from: 150_000, to: 1_250_000, edizm: { name: 'за весь объём работ с материалами' } },
  'комплексный ремонт ванной комнаты и санузла под ключ',
);
const district = 'Московская область, городской округ Долгопрудный, микрорайон Хлебниково';

export const Verified = () => card(aListedProfile());
export const Unverified = () => card(aListedProfile(unverified));
export const Newcomer = () => card(aNewcomer());
export const LongTexts = () =>
  card(
    aListedProfile({
      profileShortName: 'Константин Александрович Рождественский-Преображенский',
      onlineStatusText: 'Заходил в приложение на прошлой неделе, в четверг вечером',
      profileReviewsCount: 12_845,
      greatBadge: { type: 'great', text: 'Клиенты особенно довольны качеством' },
      pricesTreePreview: { prices: [{ price: renovation }] },
      geoGroup: [{ ...visits, geoItems: [...visits.geoItems, { geoItemText: district }] }, remote],
    }),
  );
