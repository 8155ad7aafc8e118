import { useRef, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { GeoPlaceTabs } from '@entities/geo';
import { Marker, YandexMap, type YandexMapHandle } from '@libs/map';
import { type SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, MicroBottomSheet, useStyleSheet, useWindowInsets } from '@libs/uikit-rn';
import { GeoProfilePlaceIcon } from './GeoProfilePlaceIcon';
import { markerSizeAt } from './markerSize';
import { getFirstGeoMetroCoordinates, getGeoMetroCoordinates, type Places } from './places';

export type ProfileGeoParams = { items: Places };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.PROFILE.GEO]: ProfileGeoParams;
  }
}

const zoom = 17;
const logo = {
  logoPosition: { horizontal: 'right', vertical: 'top' },
  logoPadding: { horizontal: 24, vertical: 24 },
} as const;
const noPin = { display: 'none' } as const;

/** The places where a specialist receives clients, on a map. */
export function ProfileGeo() {
  const styles = useStyleSheet(sheet);
  const { items } = useVeltoRoute<typeof SCREENS.PROFILE.GEO>().params;
  const removeScreen = useScreenRemoval();
  const { bottom } = useWindowInsets();
  const map = useRef<YandexMapHandle>(null);
  const [selected, setSelected] = useState(items[0]);
  const [markerSize, setMarkerSize] = useState(() => markerSizeAt(zoom));
  const [isMapLoaded, setIsMapLoaded] = useState(false);

  function choose(place: Places[number]): void {
    setSelected(place);
    const point = getFirstGeoMetroCoordinates([place]);
    if (point) map.current?.setCenter({ ...point, zoom });
  }
  return (
    // The map handles all drags, so only the handle moves the sheet.
    <MicroBottomSheet
      label="Места на карте"
      transparentHandle
      enableContentPanningGesture={false}
      onClosed={removeScreen}
    >
      <YandexMap
        ref={map}
        {...logo}
        scrollGesturesEnabled
        defaultCenter={getFirstGeoMetroCoordinates(items)}
        defaultZoom={zoom}
        pinStyle={noPin}
        onMapLoaded={() => setIsMapLoaded(true)}
        onCameraPositionChangeEnd={({ nativeEvent }) => setMarkerSize(markerSizeAt(nativeEvent.zoom))}
      >
        {isMapLoaded &&
          getGeoMetroCoordinates(items).map((point, index) => (
            // oxlint-disable-next-line react/no-array-index-key -- two places may have the same position
            <Marker key={index} point={point}>
              <GeoProfilePlaceIcon iconSize={markerSize} />
            </Marker>
          ))}
      </YandexMap>
      {items.length > 1 && (
        <ScrollView style={styles.panel} contentContainerStyle={[styles.places, { paddingBottom: bottom }]}>
          <GeoPlaceTabs
            items={items}
            activeIndex={items.findIndex((item) => item?.text === selected?.text)}
            onPress={choose}
          />
        </ScrollView>
      )}
      {items.length === 1 && Platform.OS === 'android' && <View style={{ height: bottom }} />}
    </MicroBottomSheet>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  // A long list of places scrolls, so that the map always remains visible.
  panel: { flexGrow: 0, maxHeight: '50%', backgroundColor: colors.g100 },
  places: { paddingTop: spaces[4], paddingHorizontal: spaces[6] },
}));
