import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { useTheme } from '@libs/uikit-rn';

/** A pedestrian traffic light showing "walk". */
export function WalkLight() {
  const { colors } = useTheme();
  return (
    <Svg width={131} height={251} viewBox="0 0 131 251">
      <Circle cx={65.5} cy={98} r={65.5} fill={colors.g280} />
      <Rect x={59} y={170} width={13} height={81} rx={4} fill={colors.g500} />
      <Rect x={26} y={14} width={79} height={168} rx={24} fill={colors.g500} />
      <Circle cx={65.5} cy={58} r={28} fill={colors.g450} />
      <Circle cx={65.5} cy={58} r={5} fill={colors.error300} />
      <Circle cx={65.5} cy={137} r={28} fill={colors.success500} />
      <Circle cx={69} cy={121} r={4.5} fill={colors.g100} />
      <G fill="none" stroke={colors.g100} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M66.5 130 64.5 141 72 147.5 74 155M64.5 141 61 148.5 55 154" />
        <Path d="M57 138 59.5 131.5 66.5 129.5 71 135 77 136.5" />
      </G>
      <Path
        fill={colors.veltoBrand}
        transform="translate(72 212) scale(1.1)"
        d="M17.5 35.5C7.6 32.8 1.6 25 1.5 13.8c10.4 1 16.3 8.8 16 21.7ZM19.6 35.6c-1.7-16.9 4.2-28.7 16.9-33.1 2.6 15.5-3.6 28.2-16.9 33.1Z"
      />
    </Svg>
  );
}
