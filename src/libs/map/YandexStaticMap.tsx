import { type ReactNode, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createStyleSheet, Image, Skeleton, useStyleSheet } from '@libs/uikit-rn';
import { MapLogo, type Point } from '@platform/map';
import { PlacePin } from './PlacePin';
import { createStaticApiLink } from './staticApiLink';

const corners = {
  'top-left': { top: 8, left: 8 },
  'top-right': { top: 8, right: 8 },
  'bottom-left': { bottom: 8, left: 8 },
  'bottom-right': { bottom: 8, right: 8 },
};

/** iPhones lack the filter, and Android before version 10 lacks blend modes. */
const grayscaleBy = Platform.OS === 'ios' ? 'blending' : 'filter';

type YandexStaticMapProps = {
  /** Without a point, only the skeleton is shown. */
  point?: Point | null;
  zoom: number;
  width: number;
  height: number;
  /** Requests twice as many pixels, up to the service's limit. */
  x2?: boolean;
  /** The point is still loading. */
  isLoading?: boolean;
  grayscale?: boolean;
  /** Replaces the pin. Its centre marks the point. */
  placeIcon?: ReactNode;
  hideLogo?: boolean;
  logoPosition?: keyof typeof corners;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
};

/** A static picture of a place on the map. */
export function YandexStaticMap({
  point,
  zoom,
  width,
  height,
  x2 = false,
  isLoading = false,
  grayscale = false,
  placeIcon,
  hideLogo = false,
  logoPosition = 'bottom-right',
  style,
  innerStyle,
}: YandexStaticMapProps) {
  const styles = useStyleSheet(sheet);
  const [isImageLoading, setImageLoading] = useState(true);
  return (
    <View style={[{ width, height }, style]}>
      {(isLoading || isImageLoading) && <Skeleton cover />}
      <View style={[styles.inner, { width, height }, innerStyle]}>
        {point && !isLoading && (
          <View
            style={[
              styles.picture,
              isImageLoading && styles.hidden,
              grayscale && grayscaleBy === 'filter' && styles.grey,
            ]}
          >
            <Image
              source={{ uri: createStaticApiLink(point, width, height, zoom, x2) }}
              resizeMode="cover"
              aria-label="Карта"
              style={{ width, height }}
              onLoadEnd={() => setImageLoading(false)}
            />
            {grayscale && grayscaleBy === 'blending' && <View style={styles.withoutColours} />}
          </View>
        )}
        <View style={styles.place}>{placeIcon ?? <PlacePin />}</View>
      </View>
      {!hideLogo && (
        <View style={[styles.logo, corners[logoPosition]]}>
          <MapLogo />
        </View>
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  inner: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // If the picture fails to load, only this colour is visible under the pin.
  picture: { isolation: 'isolate', backgroundColor: colors.g200 },
  hidden: { opacity: 0 },
  grey: { filter: 'grayscale(1)' },
  // This blend mode uses the saturation of the upper layer, which is zero for grey.
  withoutColours: { ...StyleSheet.absoluteFill, backgroundColor: 'gray', mixBlendMode: 'saturation' },
  place: { position: 'absolute', zIndex: 1 },
  logo: { position: 'absolute' },
}));
