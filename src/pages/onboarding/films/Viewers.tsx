import { Circle, Path, Rect } from 'react-native-svg';
import { TOKENS } from '@libs/uikit-rn';
import { appears } from './entrance';
import { type Box, MovingPart, Part } from './Part';
import { faces, Portrait } from './Portrait';
import { Disc, Dot, Sprout } from './shapes';

const { g100: white, g500: ink, tempDark: night, veltoBrand: cornflower } = TOKENS.colors;

/** Specialists receive the order and look at it one after another. */
export const Viewers = () => (
  <>
    <Disc x={195} y={286} radius={168} fill={cornflower} />
    <Disc x={195} y={286} radius={112} fill={white} opacity={0.1} />
    {people.map(({ x, y, width, turn }, index) => (
      <MovingPart
        key={x}
        box={[x - width / 2, y - width * 0.65, width, width * 1.3]}
        viewBox={[3, 5, 54, 70.2]}
        radius={width * 0.22}
        turn={turn}
        comes={appears(1.6 + index * 0.4)}
      >
        <Portrait {...faces[index]!} />
      </MovingPart>
    ))}
    {eyes.map(({ x, y, turn }, index) => (
      <MovingPart
        key={x}
        box={[x - 17, y - 17, 34, 34]}
        viewBox={eyeBox}
        turn={turn}
        comes={appears(4 + index * 0.5)}
      >
        <Circle r={17} fill={night} />
        <Circle r={14} fill={white} />
        <Path d="M-9 0s3.4-5.5 9-5.5S9 0 9 0s-3.4 5.5-9 5.5S-9 0-9 0Z" stroke={ink} strokeWidth={1.8} />
        <Circle r={2.3} fill={ink} />
      </MovingPart>
    ))}
    <Part box={[128, 246, 134, 150]}>
      <Rect x={128} y={246} width={134} height={150} rx={26} fill={ink} />
    </Part>
    <Sprout
      x={195}
      y={330}
      size={1.75}
      foot={348}
      top={322}
      width={8}
      stem="#8c99ff"
      short="#8c99ff"
      long={white}
      at={0.4}
    />
    <Dot x={338} y={118} at={5.6} />
  </>
);

/** In the order they appear. The first three look at the order. */
const people = [
  { x: 93, y: 184, width: 82, turn: -7 },
  { x: 195, y: 157, width: 82, turn: 0 },
  { x: 298, y: 196, width: 82, turn: 7 },
  { x: 287, y: 378, width: 72, turn: 6 },
  { x: 102, y: 373.5, width: 72, turn: -5 },
];
const eyeBox: Box = [-17, -17, 34, 34];
const eyes = [
  { x: 131.5, y: 225, turn: -7 },
  { x: 228, y: 202.5, turn: 0 },
  { x: 325.5, y: 245, turn: 7 },
];
