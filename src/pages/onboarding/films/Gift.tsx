import { Path, Rect } from 'react-native-svg';
import { TOKENS } from '@libs/uikit-rn';
import { appears, rises } from './entrance';
import { MovingPart } from './Part';
import { Disc, Dot, Sprout } from './shapes';

const { g100: white, g500: ink } = TOKENS.colors;

/** A gift just for the customer. */
export const Gift = () => (
  <>
    <Disc x={195} y={290} radius={164} fill={white} opacity={0.1} />
    <Sprout
      x={195}
      y={280}
      size={3.3}
      foot={330}
      top={266}
      width={11}
      stem={white}
      short="#aeb7f2"
      long={white}
      at={1.8}
    />
    <MovingPart box={[95, 320, 200, 124]} viewBox={[-100, -10, 200, 124]} comes={rises(0.4)}>
      <Path d="M-88 26H88v74a14 14 0 0 1-14 14H-74a14 14 0 0 1-14-14V26Z" fill={white} />
      <Rect x={-100} y={-10} width={200} height={44} rx={13} fill={white} />
      <Path d="M-100 33.5h200" stroke={ink} strokeOpacity={0.12} strokeWidth={2} />
    </MovingPart>
    <MovingPart box={[185, 320, 20, 124]} pivot="50% 100%" comes={appears(1.1)}>
      <Rect x={185} y={320} width={20} height={124} fill={ink} />
    </MovingPart>
    <Dot x={318} y={172} at={3.2} />
  </>
);
