import { View } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { capitalize } from '@core/russian';
import { useUserGeo } from '@entities/geo';
import { useFullProfile } from '@entities/profile';
import { SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  AttachFiles,
  BottomSheetFlatList,
  BottomSheetWrapper,
  createStyleSheet,
  getLayoutHeight,
  NavigationBarPlaceholder,
  photoName,
  Price,
  Typography,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useLeaveWithout } from '../useLeaveWithout';
import { getPricePhotos, preparePriceValueProps, pricesOf } from './priceProps';
import { type Meeting, useOpenServicePhotos } from './serviceScreens';
import { COLUMNS, getCellGaps } from './serviceSheet';
import { useCalculatedStyles } from './useCalculatedStyles';

const { SERVICE_PRICE } = SCREENS.PROFILE;

export type ServicePriceParams = Meeting & { serviceId: string };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SERVICE_PRICE]: ServicePriceParams;
  }
}

/** One of the specialist's services, with all its photos. */
export function ServicePrice() {
  const styles = useStyleSheet(sheet);
  const { serviceId, ...meeting } = useVeltoRoute<typeof SERVICE_PRICE>().params;
  const { profileId, orderId, wizardSessionId } = meeting;
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { data: profile, isError } = useFullProfile({ profileId, orderId, wizardSessionId, geoCityId });
  const openPhotos = useOpenServicePhotos(meeting);
  const removeScreen = useScreenRemoval();

  const priceItem = pricesOf(profile?.priceList).find(({ price }) => price?.serviceId === serviceId);
  const photos = priceItem ? getPricePhotos({ pricesPhotos: profile?.pricesPhotos, priceItem }) : [];
  const { bottomSheetProps, setListHeaderHeight, photoWidth } = useCalculatedStyles({
    ...meeting,
    serviceId,
  });
  const { bottom } = useWindowInsets();
  useLeaveWithout(priceItem, isError || Boolean(profile));
  if (!priceItem) return null;

  const value = preparePriceValueProps(priceItem);
  return (
    <>
      <BottomSheetWrapper {...bottomSheetProps} onClosed={removeScreen}>
        <BottomSheetFlatList
          numColumns={COLUMNS}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: styles.content.paddingBottom + bottom }]}
          data={photos}
          keyExtractor={(_photo, index) => `${index}`}
          ListHeaderComponent={
            <View style={styles.header} onLayout={(event) => setListHeaderHeight(getLayoutHeight(event))}>
              <Typography font="HeadingM" color="g500" role="heading">
                {capitalize(priceItem.price?.name ?? '')}
              </Typography>
              {value && (
                <Price {...value} priceColor="g500" priceRenderMode="heading" priceUnknownHeadingSize="s" />
              )}
            </View>
          }
          renderItem={({ item, index }) => (
            <View style={[{ width: photoWidth }, getCellGaps(index, photos.length)]}>
              <AttachFiles
                type="preview"
                imgPreview={{ uri: resolveUrlWithoutProtocol(item.thumbnailLarge) }}
                aria-label={photoName(index, photos.length, 0)}
                onPress={() => openPhotos(priceItem, photos, index)}
              />
            </View>
          )}
        />
      </BottomSheetWrapper>
      <NavigationBarPlaceholder />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  content: {
    paddingHorizontal: grids.containerHorizontalContent,
    paddingBottom: grids.containerVerticalContent,
  },
  header: { paddingBottom: grids.containerHorizontalContent },
}));
