import Svg, { Circle, Path } from 'react-native-svg';

/** Drawn above the centre of its box, so that the tip marks the place. */
export const PlacePin = () => (
  <Svg width={32} height={39} viewBox="0 0 32 39" style={{ transform: [{ translateY: -14.5 }] }}>
    <Path fill="#e72446" d="M16 0a16 16 0 0 1 2.6 31.8L16 35.8l-2.6-4A16 16 0 0 1 16 0Z" />
    <Circle cx={16} cy={11.2} r={3.4} fill="#fff" />
    <Path
      fill="#fff"
      d="M9 22.4c0-4 3-6.2 7-6.2s7 2.2 7 6.2c0 .9-.7 1.6-1.6 1.6H10.6c-.9 0-1.6-.7-1.6-1.6Z"
    />
  </Svg>
);
