import { TOKENS } from '../tokens';
import { Gradient } from './Gradient';

const { veltoBrand, error300, g500 } = TOKENS.colors;

export const Colours = () => (
  <Gradient colors={[veltoBrand, error300]} locations={[0, 100]} style={{ height: 60 }} />
);

export const UnderText = () => (
  <Gradient
    colors={[g500, g500, g500]}
    opacityColors={[0, 0.7, 1]}
    locations={[0, 80, 100]}
    end={[0, 100]}
    style={{ height: 60 }}
  />
);
