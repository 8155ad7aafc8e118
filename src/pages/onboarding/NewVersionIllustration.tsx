import { Circle, Ellipse, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';
import { TOKENS } from '@libs/uikit-rn';
import { longLeaf, shortLeaf } from './leaves';

const { error300, g100, g200, g280, g500, veltoBrand } = TOKENS.colors;

/** A gift, for light backgrounds. */
export const NewVersionIllustration = (props: SvgProps) => (
  <Svg viewBox="0 0 375 168" width={375} height={168} fill="none" {...props}>
    <Circle cx={187} cy={78} r={72} fill={g280} />
    <Ellipse cx={190} cy={158} rx={82} ry={6} fill={g200} />
    <Path d="M187 96V72" stroke={veltoBrand} strokeWidth={5} strokeLinecap="round" />
    <G transform="translate(187 76) scale(1.42) translate(-18.5 -35.5)">
      <Path d={shortLeaf} fill="#aeb7f2" />
      <Path d={longLeaf} fill={veltoBrand} />
    </G>
    <G transform="translate(187 96) scale(0.88)">
      <Path d="M-40 14h80v46a8 8 0 0 1-8 8h-64a8 8 0 0 1-8-8V14Z" fill={g500} />
      <Rect x={-46} y={-4} width={92} height={22} rx={7} fill={g500} />
      <Path d="M-46 17h92" stroke={g100} strokeOpacity={0.16} strokeWidth={1.5} />
      <Path d="M0-4v72" stroke={veltoBrand} strokeWidth={9} />
    </G>
    <Circle cx={252} cy={32} r={8} fill={error300} />
    <Circle cx={121} cy={52} r={4} fill={veltoBrand} opacity={0.4} />
    <Circle cx={262} cy={92} r={4} fill={veltoBrand} opacity={0.4} />
  </Svg>
);
