import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useUserGeo } from '@entities/geo';
import { useFullProfile } from '@entities/profile';
import { useFullScreenBottomSheetHeightWithWindowInsets, useTheme, useWindowInsets } from '@libs/uikit-rn';
import { getPhotoWidth, getServiceSheetHeight } from './serviceSheet';

type Service = { profileId: string; orderId?: string; wizardSessionId?: string; serviceId: string };

/** A service's sheet is as high as its content, which can be calculated before the photos are drawn. */
export function useCalculatedStyles({ profileId, orderId, wizardSessionId, serviceId }: Service) {
  const { containerHorizontalContent, containerVerticalContent } = useTheme().grids;
  const { bottom } = useWindowInsets();
  const full = useFullScreenBottomSheetHeightWithWindowInsets();
  const photoWidth = getPhotoWidth(useWindowDimensions().width, containerHorizontalContent);
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { data: profile } = useFullProfile({ profileId, orderId, wizardSessionId, geoCityId });
  const [header, setListHeaderHeight] = useState(0);
  const height = getServiceSheetHeight({
    full,
    photosCount: profile?.pricesPhotos[serviceId]?.length ?? 0,
    photoWidth,
    header,
    bottomInset: bottom,
    space: containerVerticalContent,
  });
  return { bottomSheetProps: { snapPoints: [height] }, setListHeaderHeight, photoWidth };
}
