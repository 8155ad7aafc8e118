import { Circle, Ellipse, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

type WelcomeIllustrationProps = Omit<SvgProps, 'color'> & { color: string };

const drop = 'c4 7 6 10 6 13.5a6 6 0 0 1-12 0c0-3.5 2-6.5 6-13.5Z';

/** A sprout being watered. */
export const WelcomeIllustration = ({ color, ...props }: WelcomeIllustrationProps) => (
  <Svg viewBox="0 0 327 300" width={327} height={300} fill="none" {...props}>
    <G transform="translate(8) scale(.909)" fill={color} stroke={color} strokeWidth={0}>
      <Circle cx={186} cy={158} r={142} opacity={0.05} />
      <Ellipse cx={190} cy={314} rx={128} ry={8} opacity={0.07} />
      <Path d="M206 236v-34" strokeWidth={9} strokeLinecap="round" />
      <G transform="translate(206 208) scale(3.3) translate(-18.5 -35.5)">
        <Path d="M17.5 35.5C7.6 32.8 1.6 25 1.5 13.8c10.4 1 16.3 8.8 16 21.7Z" opacity={0.32} />
        <Path d="M19.6 35.6c-1.7-16.9 4.2-28.7 16.9-33.1 2.6 15.5-3.6 28.2-16.9 33.1Z" />
      </G>
      <Path d="M150 244h112l-10 58a13 13 0 0 1-13 11h-66a13 13 0 0 1-13-11l-10-58Z" />
      <Rect x={140} y={226} width={132} height={30} rx={10} />
      <G transform="translate(66 74) rotate(16)">
        <Path d="M-38-30h66a8 8 0 0 1 8 8l5 60a10 10 0 0 1-10 11h-72a10 10 0 0 1-10-11l5-60a8 8 0 0 1 8-8Z" />
        <Path d="M38 34 74-14" strokeWidth={11} />
        <Path d="m62-30 28 21" strokeWidth={11} strokeLinecap="round" />
        <Path d="M-30-30c0-32 50-32 50 0" fill="none" strokeWidth={8} />
      </G>
      <G opacity={0.32}>
        <Path d={`M166 78${drop}`} />
        <Path d={`M181 98${drop}`} />
        <Path d={`M161 108${drop}`} />
      </G>
    </G>
  </Svg>
);
