import type { ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';

const bubble =
  'M34 30h68a18 18 0 0 1 18 18v36a18 18 0 0 1-18 18H74l-22 20v-20H34a18 18 0 0 1-18-18V48a18 18 0 0 1 18-18Z';
const rays = 'M68 8v10M44 11l4 9M92 11l-4 9M112 16l-5 6';
const heart =
  'M48 61a11 11 0 0 1 19.18-7.36 .112 .112 0 0 0 1.64 0A10.98 10.98 0 0 1 88 61c0 4.58-3 8-6 11l-10.98 10.62a4 4 0 0 1-6 .02L54 72c-3-3-6-6.4-6-11Z';

/** A message with a heart. */
export const ThanksDrawing = ({ color }: { color: ColorValue }) => (
  <Svg width={136} height={136} viewBox="0 0 136 136" fill="none">
    <Path d={bubble + rays} stroke={color} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
    <Path d={heart} fill={color} />
  </Svg>
);
