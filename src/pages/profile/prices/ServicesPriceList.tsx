import { View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { useMount } from '@core/hooks';
import { useUserGeo } from '@entities/geo';
import { useFullProfile } from '@entities/profile';
import { SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  BottomSheetFlatList,
  BottomSheetWrapper,
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  NavigationBarPlaceholder,
  useFullScreenBottomSheetHeightWithWindowInsets,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useLeaveWithout } from '../useLeaveWithout';
import { useProfileAnalytics } from '../useProfileAnalytics';
import {
  getPricePhotos,
  preparePriceRowProps,
  type ProfilePriceItem,
  pricesOf,
  servicesText,
} from './priceProps';
import { ServiceFullPriceRow } from './ServicePriceRow';
import { type Meeting, useOpenService } from './serviceScreens';

const { SERVICES_PRICES_LIST } = SCREENS.PROFILE;

export type ServicesPriceListParams = Meeting & { fromSection: 'carousel' | 'list' };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SERVICES_PRICES_LIST]: ServicesPriceListParams;
  }
}

/** All of a specialist's services. */
export function ServicesPriceList() {
  const styles = useStyleSheet(sheet);
  const { fromSection, ...meeting } = useVeltoRoute<typeof SERVICES_PRICES_LIST>().params;
  const { profileId, orderId, wizardSessionId } = meeting;
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { data: profile, isError } = useFullProfile({ profileId, orderId, wizardSessionId, geoCityId });
  const analyticsFetchers = useProfileAnalytics(meeting);
  const openService = useOpenService(meeting);
  const removeScreen = useScreenRemoval();
  const height = useFullScreenBottomSheetHeightWithWindowInsets();
  const { bottom } = useWindowInsets();

  const prices = pricesOf(profile?.priceList);
  useMount(() =>
    registerEvent(
      'prep_prices_all_shown',
      { from_section: fromSection, pservice_ids: profile && prices.map(({ price }) => price?.serviceId) },
      analyticsFetchers,
    ),
  );
  useLeaveWithout(profile?.priceList, isError || Boolean(profile));
  if (!profile?.priceList) return null;

  const { pricesPhotos } = profile;
  function drawPrice(priceItem: ProfilePriceItem, index: number) {
    const row = preparePriceRowProps(priceItem);
    if (!row) return null;
    return (
      <>
        <ServiceFullPriceRow
          {...row}
          photosCount={getPricePhotos({ pricesPhotos, priceItem }).length}
          onPress={() => openService(priceItem.price?.serviceId)}
          style={styles.row}
        />
        {index < prices.length - 1 && <Divider />}
      </>
    );
  }
  return (
    <>
      <BottomSheetWrapper snapPoints={[height]} onClosed={removeScreen}>
        <View style={styles.head}>
          <DeprecatedHeading size="m" color="g500" style={styles.title}>
            Все услуги и цены
          </DeprecatedHeading>
          <DeprecatedHeading aria-label={servicesText(prices.length)} size="m" color="g400">
            {prices.length}
          </DeprecatedHeading>
        </View>
        <BottomSheetFlatList
          data={prices}
          keyExtractor={(_price, index) => `${index}`}
          renderItem={({ item, index }) => drawPrice(item, index)}
          style={styles.list}
          contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
        />
      </BottomSheetWrapper>
      <NavigationBarPlaceholder />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  head: {
    flexDirection: 'row',
    gap: spaces[2],
    marginBottom: spaces[2],
    paddingHorizontal: grids.containerHorizontalContent,
  },
  title: { flex: 1 },
  list: { backgroundColor: colors.g100 },
  content: { paddingHorizontal: grids.containerHorizontalContent },
  row: { paddingVertical: spaces[4] },
}));
