import Svg, { Path } from 'react-native-svg';

/** Drawn in a square. */
export const Pin = ({ color, size }: { color: string; size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 40 40">
    <Path
      fill={color}
      fillRule="evenodd"
      d="M20 35.5C17.4 30.6 6 25.4 6 16a14 14 0 0 1 28 0c0 9.4-11.4 14.6-14 19.5Zm0-14.7a4 4 0 1 0 0-8 4 4 0 0 0 0 8Z"
    />
  </Svg>
);

/** The distance of the pin's tip below the centre of the square, as a fraction of the square's size. */
export const PIN_POINT = 15.5 / 40;
