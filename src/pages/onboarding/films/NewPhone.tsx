import { Rect } from 'react-native-svg';
import { TOKENS } from '@libs/uikit-rn';
import { appears, rises } from './entrance';
import { MovingPart } from './Part';
import { Disc, Dot, Sprout } from './shapes';

const { g100: white, g200: grey, g500: ink, veltoBrand: cornflower } = TOKENS.colors;
const tilt = -7;

/** A phone that feels new in the hand. */
export const NewPhone = () => (
  <>
    <Disc x={195} y={290} radius={164} fill={cornflower} />
    <MovingPart box={[116, 142, 158, 306]} turn={tilt} comes={rises(0.4)}>
      <Rect x={116} y={142} width={158} height={306} rx={34} fill={ink} />
      <Rect x={126} y={152} width={138} height={286} rx={25} fill={white} />
    </MovingPart>
    {fields.map(({ x, y, fill, at }) => (
      <MovingPart key={at} box={[x, y, 114, 40]} turn={tilt} comes={appears(at)}>
        <Rect x={x} y={y} width={114} height={40} rx={14} fill={fill} />
      </MovingPart>
    ))}
    <Sprout
      x={190}
      y={262}
      size={3.5}
      foot={318}
      top={248}
      width={11}
      stem={cornflower}
      short="#aeb7f2"
      long={cornflower}
      at={2.4}
    />
    <Dot x={316} y={152} at={4.2} />
  </>
);

const fields = [
  { x: 144, y: 330, fill: grey, at: 1.2 },
  { x: 150, y: 379, fill: cornflower, at: 1.6 },
];
