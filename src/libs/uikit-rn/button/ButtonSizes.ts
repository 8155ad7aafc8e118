import { TOKENS } from '../tokens';

const { spaces } = TOKENS;

/** The height and the name of the corner radius for each size. */
export const ButtonSizes = {
  xs: { height: 20, radius: 'xs' },
  s: { height: 40, radius: 's' },
  m: { height: 60, radius: 'm' },
} as const;
export type ButtonSize = keyof typeof ButtonSizes;

/** The horizontal padding around a title. */
export const Paddings: Record<ButtonSize, number> = { xs: spaces[2], s: spaces[2], m: spaces[3] };
