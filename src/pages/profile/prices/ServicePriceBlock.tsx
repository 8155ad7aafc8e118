import { capitalize } from '@core/russian';
import type { ProfilePricePhoto } from '@entities/profile';
import { createStyleSheet, DeprecatedTypography, Price, TouchableScale, useStyleSheet } from '@libs/uikit-rn';
import { preparePriceValueProps, type ProfilePriceItem } from './priceProps';
import { ServicePhotoCount, ServicePhotos } from './ServicePhotos';

type ServicePriceBlockProps = {
  priceItem: ProfilePriceItem;
  withBackground?: boolean;
  width?: number;
  photos: readonly ProfilePricePhoto[];
  onPhotoPressed?: (index: number) => void;
  /** "count" shows the number of photos instead of the photos. */
  photoMode?: 'count' | 'previews';
  onPress: () => void;
};

/** A service with its price in large letters. */
export function ServicePriceBlock({
  priceItem,
  withBackground = false,
  width,
  photos,
  onPhotoPressed,
  photoMode = 'previews',
  onPress,
}: ServicePriceBlockProps) {
  const styles = useStyleSheet(sheet);
  const value = preparePriceValueProps(priceItem);
  if (!value) return null;
  return (
    <TouchableScale
      scaleSize={0.99}
      onPress={onPress}
      style={[styles.card, withBackground && styles.background, { width }]}
    >
      <DeprecatedTypography size="s" color="g500">
        {capitalize(priceItem.price?.name ?? '')}
      </DeprecatedTypography>
      <Price {...value} priceColor="g500" priceRenderMode="heading" />
      {photoMode === 'previews' && <ServicePhotos photos={photos} onPhotoPressed={onPhotoPressed} />}
      {photoMode === 'count' && photos.length > 0 && <ServicePhotoCount count={photos.length} />}
    </TouchableScale>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii } }) => ({
  card: { borderRadius: radii.l, borderCurve: 'continuous' },
  background: { padding: grids.containerHorizontalContent, backgroundColor: colors.g200 },
}));
