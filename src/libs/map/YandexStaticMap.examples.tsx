import { View } from 'react-native';
import { YandexStaticMap } from '.';

const place = { point: { lat: 55.7512, lon: 37.6184 }, zoom: 16, width: 328, height: 130, x2: true };

export const Picture = () => <YandexStaticMap {...place} />;

export const Grey = () => (
  <YandexStaticMap
    {...place}
    grayscale
    logoPosition="top-left"
    placeIcon={<View style={{ width: 24, height: 24, borderRadius: 12, backgroundColor: 'black' }} />}
  />
);

export const Loading = () => <YandexStaticMap {...place} isLoading hideLogo />;
