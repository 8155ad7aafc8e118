import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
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
  useFullScreenBottomSheetHeightWithWindowInsets,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useLeaveWithout } from '../useLeaveWithout';
import { getPricePhotos, preparePriceValueProps, pricesOf } from './priceProps';
import { type Meeting, useOpenServicePhotos } from './serviceScreens';
import { COLUMNS, getCellGaps, getPhotoWidth, getServiceSheetHeight } from './serviceSheet';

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
  const { setHeaderHeight, height, photoWidth, paddingBottom } = useSheetSize(photos.length);
  useLeaveWithout(priceItem, isError || Boolean(profile));
  if (!priceItem) return null;

  const value = preparePriceValueProps(priceItem);
  return (
    <>
      <BottomSheetWrapper snapPoints={[height]} onClosed={removeScreen}>
        <BottomSheetFlatList
          numColumns={COLUMNS}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom }]}
          data={photos}
          keyExtractor={(_photo, index) => `${index}`}
          ListHeaderComponent={
            <View style={styles.header} onLayout={(event) => setHeaderHeight(getLayoutHeight(event))}>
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

/** The sheet is as high as its content, which can be calculated before the photos are drawn. */
function useSheetSize(photosCount: number) {
  const { containerHorizontalContent, containerVerticalContent } = useTheme().grids;
  const { bottom } = useWindowInsets();
  const full = useFullScreenBottomSheetHeightWithWindowInsets();
  const photoWidth = getPhotoWidth(useWindowDimensions().width, containerHorizontalContent);
  const [header, setHeaderHeight] = useState(0);
  const height = getServiceSheetHeight({
    full,
    photosCount,
    photoWidth,
    header,
    bottomInset: bottom,
    space: containerVerticalContent,
  });
  return { setHeaderHeight, height, photoWidth, paddingBottom: bottom + containerVerticalContent };
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  content: { paddingHorizontal: grids.containerHorizontalContent },
  header: { paddingBottom: grids.containerHorizontalContent },
}));
