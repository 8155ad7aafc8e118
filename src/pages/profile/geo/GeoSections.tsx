// A specialist's ways of working, each with its places.
import { type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';
import { GeoPlaceShortList } from '@entities/geo';
import { BubbleTitle } from '@entities/profile';
import { YandexStaticMap } from '@libs/map';
import { createStyleSheet, Icon24Laptop, Typography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { GeoProfilePlaceIcon } from './GeoProfilePlaceIcon';
import { getFirstGeoMetroCoordinates, type Places } from './places';

type PlacesProps = {
  items: Places;
  /** Called when the customer wants to see all places. */
  onExpandClick: (items: Places, title: string) => void;
};

function PlacesSection({
  items,
  onExpandClick,
  title,
  children,
}: PlacesProps & { title: string; children?: ReactNode }) {
  return (
    <>
      <BubbleTitle title={title} />
      {children}
      <GeoPlaceShortList items={items} onExpandClick={(all) => onExpandClick(all, title)} />
    </>
  );
}

export function GeoProfileHome({
  onMapClick,
  ...places
}: PlacesProps & { onMapClick: (items: Places) => void }) {
  const styles = useStyleSheet(sheet);
  const [width, setWidth] = useState(0);
  const point = getFirstGeoMetroCoordinates(places.items);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <PlacesSection {...places} title="Принимает у себя">
        {point && width > 0 && (
          <Pressable
            role="button"
            aria-label="Открыть карту"
            onPress={() => onMapClick(places.items)}
            style={styles.map}
          >
            <YandexStaticMap
              point={point}
              zoom={17}
              width={width}
              height={130}
              x2
              hideLogo
              placeIcon={<GeoProfilePlaceIcon />}
            />
          </Pressable>
        )}
      </PlacesSection>
    </View>
  );
}

export const GeoProfileLeave = (props: PlacesProps) => (
  <PlacesSection {...props} title="Выезжает к клиентам" />
);

export function GeoProfileRemote({ text }: { text: string }) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <>
      <BubbleTitle title="Работает дистанционно" />
      <View style={styles.remote}>
        <Icon24Laptop color={colors.g400} />
        <Typography color="g500" style={styles.text}>
          {text}
        </Typography>
      </View>
    </>
  );
}

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  map: { marginBottom: spaces[4], borderRadius: radii.m, borderCurve: 'continuous', overflow: 'hidden' },
  remote: { flexDirection: 'row', gap: 10 },
  text: { flex: 1 },
}));
