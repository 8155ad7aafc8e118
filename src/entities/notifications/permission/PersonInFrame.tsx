import { Circle, Path, Svg } from 'react-native-svg';
import { useTheme } from '@libs/uikit-rn';

/** The icon for tracking: a person in a viewfinder. */
export const PersonInFrame = () => (
  <Svg
    width={32}
    height={32}
    fill="none"
    stroke={useTheme().colors.g500}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M3 9V6a3 3 0 0 1 3-3h3M23 3h3a3 3 0 0 1 3 3v3M29 23v3a3 3 0 0 1-3 3h-3M9 29H6a3 3 0 0 1-3-3v-3" />
    <Circle cx={16} cy={12} r={4} />
    <Path d="M8.5 23.5a7.5 6.5 0 0 1 15 0" />
  </Svg>
);
