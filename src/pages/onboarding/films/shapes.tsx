// Drawings used in several films.
import { Circle, Path, Rect } from 'react-native-svg';
import { TOKENS } from '@libs/uikit-rn';
import { longLeaf, shortLeaf } from '../leaves';
import { appears, grows } from './entrance';
import { type Box, MovingPart, Part } from './Part';

const { colors } = TOKENS;

type Place = { x: number; y: number };

/** The plain background behind the objects. */
export const Disc = ({
  x,
  y,
  radius,
  ...look
}: Place & { radius: number; fill: string; opacity?: number }) => (
  <Part box={[x - radius, y - radius, 2 * radius, 2 * radius]}>
    <Circle cx={x} cy={y} r={radius} {...look} />
  </Part>
);

/** The last object to appear. */
export const Dot = ({ x, y, at }: Place & { at: number }) => (
  <MovingPart box={[x - 10, y - 10, 20, 20]} comes={appears(at)}>
    <Circle cx={x} cy={y} r={10} fill={colors.error300} />
  </MovingPart>
);

type SproutProps = Place & {
  /** The size of the leaves, whose drawing is 38 high. */
  size: number;
  /** `y` is the bottom of the leaves, and `foot` that of the stem. */
  foot: number;
  top: number;
  width: number;
  stem: string;
  short: string;
  long: string;
  at: number;
};

/** First the stem appears, then one leaf after the other. */
export function Sprout({ x, y, size, foot, top, width, stem, short, long, at }: SproutProps) {
  const leafBox = ([left, above, ...box]: Box): Box => [
    x + (left - 18.5) * size,
    y + (above - 35.5) * size,
    box[0] * size,
    box[1] * size,
  ];
  return (
    <>
      <MovingPart
        box={[x - width / 2, top - width / 2, width, foot - top + width]}
        pivot="50% 100%"
        comes={grows(at)}
      >
        <Rect
          x={x - width / 2}
          y={top - width / 2}
          width={width}
          height={foot - top + width}
          rx={width / 2}
          fill={stem}
        />
      </MovingPart>
      <MovingPart box={leafBox(shortBox)} viewBox={shortBox} pivot="100% 100%" comes={grows(at + 0.3)}>
        <Path d={shortLeaf} fill={short} />
      </MovingPart>
      <MovingPart box={leafBox(longBox)} viewBox={longBox} pivot="0% 100%" comes={grows(at + 0.5)}>
        <Path d={longLeaf} fill={long} />
      </MovingPart>
    </>
  );
}

const shortBox: Box = [1, 13, 17, 23];
const longBox: Box = [18.5, 2, 19, 34];
