import { Path, Rect } from 'react-native-svg';
import { TOKENS } from '@libs/uikit-rn';
import { falls } from './entrance';
import { type Box, MovingPart, Part } from './Part';
import { Disc, Dot, Sprout } from './shapes';

const { g100: white, g500: ink } = TOKENS.colors;

/** An order without replies is watered and grows. */
export const Watering = () => (
  <>
    <Disc x={205} y={300} radius={158} fill={white} opacity={0.1} />
    <MovingPart
      box={[50.45, 110.9, 151.2, 123.9]}
      viewBox={[-51, -62, 144, 118]}
      pivot="35.4% 52.5%"
      turn={16}
      comes={{ at: 0.4, takes: 0.5, from: { turn: -16 } }}
    >
      <Path
        d="M-38-30h66a8 8 0 0 1 8 8l5 60a10 10 0 0 1-10 11h-72a10 10 0 0 1-10-11l5-60a8 8 0 0 1 8-8Z"
        fill={ink}
      />
      <Path d="M38 34 74-14" stroke={ink} strokeWidth={11} />
      <Path d="m62-30 28 21" stroke={ink} strokeWidth={11} strokeLinecap="round" />
      <Path d="M-30-30c0-32 50-32 50 0" stroke={ink} strokeWidth={8} />
    </MovingPart>
    {drops.map(({ x, y, at }) => (
      <MovingPart key={at} box={[x - 8.1, y - 10.8, 16.2, 23.4]} viewBox={dropBox} comes={falls(at)}>
        <Path d="M0-12c6 8 9 12 9 17a9 9 0 0 1-18 0c0-5 3-9 9-17Z" fill={white} />
      </MovingPart>
    ))}
    <Sprout
      x={226}
      y={332}
      size={3.1}
      foot={366}
      top={322}
      width={11}
      stem={white}
      short="#aeb7f2"
      long={white}
      at={2.6}
    />
    <Part box={[156, 344, 140, 102]} viewBox={[-70, -6, 140, 102]}>
      <Path d="M-60 18H60L49 84a14 14 0 0 1-14 12h-70a14 14 0 0 1-14-12L-60 18Z" fill={ink} />
      <Rect x={-70} y={-6} width={140} height={32} rx={11} fill={ink} />
    </Part>
    <Dot x={336} y={176} at={4.2} />
  </>
);

const dropBox: Box = [-9, -12, 18, 26];
const drops = [
  { x: 208, y: 232, at: 1.1 },
  { x: 236, y: 218, at: 1.5 },
  { x: 216, y: 190, at: 1.9 },
];
