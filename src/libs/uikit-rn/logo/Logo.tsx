import { Circle, G, Path, Svg } from 'react-native-svg';
import { leaves } from '../icons/drawings';
import { useTheme } from '../theme';

type LogoProps = { width?: number | string; height?: number | string; color?: string };

/** In two colours, for light backgrounds. On dark ones, set a single `color`. */
export function Logo({ width = 190, height = 38, color }: LogoProps) {
  const { colors } = useTheme();
  return (
    <Svg viewBox="0 0 190 38" width={width} height={height} role="img" aria-label="Велто">
      <Path fill={color ?? colors.veltoBrand} d={leaves} />
      <G fill="none" stroke={color ?? colors.g500} strokeWidth={5.6}>
        <Path d="M57.8 5.3v27.4M55 5.3h11.4a6.5 6.5 0 0 1 0 13H57.8M55 32.7h13a7.2 7.2 0 0 0 0-14.4" />
        <Path d="M85 23.8h18.5a9.3 9.3 0 1 0-3.3 6.6" />
        <Path d="M110.3 32.7c4.8 0 6.3-3 6.3-8.6v-9.3h13.2V35.5" />
        <Path d="M138 14.8h21M148.5 14.8V35.5" />
        <Circle cx={174.5} cy={23.8} r={9.6} />
      </G>
    </Svg>
  );
}
