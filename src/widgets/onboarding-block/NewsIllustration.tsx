import { Circle, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

/** A gift, for dark backgrounds. */
export const NewsIllustration = (props: SvgProps) => (
  <Svg viewBox="0 0 81 88" width={81} height={88} fill="none" {...props}>
    <Path d="M40 46V34" stroke="#fff" strokeWidth={3.5} strokeLinecap="round" />
    <G transform="translate(40 37) scale(0.82) translate(-18.5 -35.5)">
      <Path d="M17.5 35.5C7.6 32.8 1.6 25 1.5 13.8c10.4 1 16.3 8.8 16 21.7Z" fill="#8c99ff" />
      <Path d="M19.6 35.6c-1.7-16.9 4.2-28.7 16.9-33.1 2.6 15.5-3.6 28.2-16.9 33.1Z" fill="#fff" />
    </G>
    <Path d="M16 58h49v20a6 6 0 0 1-6 6H22a6 6 0 0 1-6-6V58Z" fill="#fff" />
    <Rect x={12} y={45} width={57} height={15} rx={5} fill="#fff" />
    <Path d="M40.5 45v39" stroke="#181818" strokeWidth={5} />
    <Circle cx={70} cy={17} r={5} fill="#e56054" />
  </Svg>
);
