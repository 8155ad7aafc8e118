import { useState } from 'react';
import { showToast } from '@libs/uikit-rn';
import type { ProfileGeoValue } from './GeoPlaceIcon';
import { GeoPlaceList } from './GeoPlaceList';
import { GeoPlaceShortList } from './GeoPlaceShortList';
import { GeoPlaceTabs } from './GeoPlaceTabs';

const station = (text: string, ...colours: string[]): ProfileGeoValue => ({
  text,
  geoplace: { lines: colours.map((color) => ({ color })), coordinates: null },
});
const places = [
  station('Парк культуры', 'ef161e', '8d5b2d'),
  { text: 'Хамовники' },
  station('Кунцевская', '0078be', '00bfff', '82c0c0'),
  station('Сокол', '2dbe2c'),
  station('Платформа Лось'),
  { text: 'Замоскворечье' },
];

export const All = () => <GeoPlaceList items={places} />;
export const FirstOnes = () => (
  <GeoPlaceShortList items={places} onExpandClick={({ length }) => showToast(`Все ${length}`)} />
);
export function OnMap() {
  const [activeIndex, setActive] = useState(-1);
  return (
    <GeoPlaceTabs
      items={places}
      activeIndex={activeIndex}
      onPress={(place) => setActive(places.indexOf(place))}
    />
  );
}
