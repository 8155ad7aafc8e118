import { StyleSheet, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import type { LogoPlace } from './types';

const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** The logo of the map's provider. */
export const MapLogo = ({ width = 42, height = 14 }: { width?: number; height?: number }) => (
  <Svg width={width} height={height} viewBox="0 0 366 106" role="img" aria-label="Yandex">
    <G fill="none" strokeWidth={15}>
      <Path stroke="#fc3f1d" d="M12 14 36 56 60 14M36 52v40" />
      <Path
        stroke="#000"
        d="M122 44v48M122 68a22 24 0 1 0-44 0 22 24 0 1 0 44 0M146 44v48M146 66c0-28 40-28 40 0v26M254 8v84M254 68a22 24 0 1 0-44 0 22 24 0 1 0 44 0M274 68h44a22 24 0 1 0-7 18M328 44l34 48M362 44l-34 48"
      />
    </G>
  </Svg>
);

/** Drawn on top of the map. */
export const PlacedLogo = ({ logoPosition, logoPadding }: LogoPlace) => (
  <View
    pointerEvents="none"
    style={[
      StyleSheet.absoluteFill,
      {
        alignItems: sides[logoPosition?.horizontal ?? 'right'],
        justifyContent: logoPosition?.vertical === 'top' ? 'flex-start' : 'flex-end',
        paddingHorizontal: logoPadding?.horizontal ?? 8,
        paddingVertical: logoPadding?.vertical ?? 8,
      },
    ]}
  >
    <MapLogo />
  </View>
);
