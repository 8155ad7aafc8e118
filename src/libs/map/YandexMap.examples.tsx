import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Button, Typography } from '@libs/uikit-rn';
import { PlacePin } from './PlacePin';
import { Marker, type Point, YandexMap, type YandexMapHandle } from '.';

const home = { lat: 55.7512, lon: 37.6184 };
const office = { lat: 55.7603, lon: 37.6186 };
const atTop = {
  logoPosition: { horizontal: 'right', vertical: 'top' },
  logoPadding: { horizontal: 24, vertical: 24 },
} as const;
const written = ({ lat, lon }: Point) => `${lat.toFixed(4)}, ${lon.toFixed(4)}`;

/** The customer moves the map under the pin, or taps a place. */
export function ChoosePlace() {
  const map = useRef<YandexMapHandle>(null);
  const [place, setPlace] = useState('');
  const [isDragging, setDragging] = useState(false);
  return (
    <View style={{ height: 640 }}>
      <YandexMap
        ref={map}
        defaultCenter={home}
        defaultZoom={15}
        {...atTop}
        onChangeDragging={setDragging}
        onCameraPositionEndChange={({ nativeEvent }) => setPlace(`Сюда: ${written(nativeEvent.point)}`)}
        onMapPress={({ nativeEvent }) => {
          map.current?.setCenter(nativeEvent, true);
          setPlace(`Нажато: ${written(nativeEvent)}`);
        }}
      />
      <View style={{ padding: 16, gap: 8 }}>
        <Typography role="status">{isDragging ? 'Куда приехать?' : place || 'Сдвиньте карту'}</Typography>
        <Button color="veltoBrand" onPress={() => map.current?.setCenter({ ...office, zoom: 16 }, true)}>
          На работу
        </Button>
      </View>
    </View>
  );
}

export const Places = () => (
  <View style={{ height: 400 }}>
    <YandexMap defaultCenter={home} defaultZoom={13} pinStyle={{ display: 'none' }}>
      {[home, office].map((point) => (
        <Marker key={point.lat} point={point}>
          <PlacePin />
        </Marker>
      ))}
    </YandexMap>
  </View>
);
