import { TOKENS } from '../tokens';

const { spaces } = TOKENS;

/** Heights, and the names of their corner radii. */
export const ButtonSizes = {
  xs: { height: 20, radius: 'xs' },
  s: { height: 40, radius: 's' },
  m: { height: 60, radius: 'm' },
} as const;
export type ButtonSize = keyof typeof ButtonSizes;

/** The space beside a title. */
export const Paddings: Record<ButtonSize, number> = { xs: spaces[2], s: spaces[2], m: spaces[3] };
