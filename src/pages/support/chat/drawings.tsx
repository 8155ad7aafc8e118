import type { ColorValue } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';

const headphones =
  'M22 62v-3a43.5 43.5 0 0 1 87 0v3M22 62a10 10 0 0 1 10 10v12a10 10 0 0 1-20 0V72a10 10 0 0 1 10-10ZM109 62a10 10 0 0 1 10 10v12a10 10 0 0 1-20 0V72a10 10 0 0 1 10-10ZM109 94c0 16-10 24-30 25M69 119a5 5 0 1 0 10 0a5 5 0 1 0-10 0';
const bubble =
  'M65.5 44c13 0 23 8.500 23 19.500S78.500 83 65.500 83c-3 0-6-.400-8.600-1.300L47 86l2.700-9.500a17.500 17.500 0 0 1-7.200-13C42.500 52.500 52.500 44 65.500 44Z';
const sparks = 'M18 14v10M13 19h10M116 16v6M113 19h6';
const line = { stroke: 'currentColor', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Headphones around a message. */
export const EmptyChatDrawing = ({ color }: { color: ColorValue }) => (
  <Svg width="100%" height="100%" viewBox="0 0 131 136" fill="none" color={color}>
    <Path d={headphones + bubble + sparks} strokeWidth={2} {...line} />
    <Path d="M56 63.500h.1M65.500 63.500h.1M75 63.500h.1" strokeWidth={4.5} {...line} />
  </Svg>
);

export const SupportAvatar = ({ background }: { background: string }) => (
  <Svg width={30} height={40} viewBox="0 0 30 40" fill="none">
    <Rect width={30} height={40} rx={8} fill={background} />
    <Path d="M7 21v-2a8 8 0 0 1 16 0v2" stroke="#fff" strokeWidth={2.2} strokeLinecap="round" />
    <Rect x={5} y={19} width={5} height={8} rx={2.5} fill="#fff" />
    <Rect x={20} y={19} width={5} height={8} rx={2.5} fill="#fff" />
    <Path d="M22.500 27c0 2.500-2 3.500-6 3.500" stroke="#fff" strokeWidth={1.6} strokeLinecap="round" />
  </Svg>
);
