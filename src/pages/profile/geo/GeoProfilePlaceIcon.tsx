import { memo } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from '@libs/uikit-rn';

const discSize = 40;
/** A circle with the outline of a head and shoulders cut out. */
const person =
  'M-9 0a9 9 0 1 0 18 0a9 9 0 1 0-18 0Zm6.2-2.6a2.8 2.8 0 1 1 5.6 0a2.8 2.8 0 1 1-5.6 0Zm-2.4 6.5c.9-1.8 2.8-2.8 5.2-2.8s4.3 1 5.2 2.8a6.5 6.5 0 0 1-10.4 0Z';

/** Marks where a specialist works, with the surrounding area. */
export const GeoProfilePlaceIcon = memo(function GeoProfilePlaceIcon({
  iconSize = 100,
}: {
  iconSize?: number;
}) {
  const { colors } = useTheme();
  const size = Math.max(iconSize, discSize);
  return (
    <Svg width={size} height={size} viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}>
      <Circle r={size / 2} fill="rgba(231,78,99,0.2)" />
      <Circle r={discSize / 2} fill={colors.veltoBrand} />
      <Path d={person} fill="white" fillRule="evenodd" />
    </Svg>
  );
});
