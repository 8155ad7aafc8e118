import { changeRgbaAlpha, TOKENS } from '../tokens';

/** "5+" is the highest rating: five stars with two small ones next to them. */
export type RateMark = '1' | '2' | '3' | '4' | '5' | '5+';

export const RATE_MARKS_ARRAY = ['1', '2', '3', '4', '5'] as const;

const amber = 'rgba(255, 184, 0, 1)';
const filled: Record<RateMark, string> = {
  '1': 'rgba(224, 25, 53, 1)',
  '2': 'rgba(233, 70, 39, 1)',
  '3': 'rgba(240, 103, 28, 1)',
  '4': 'rgba(246, 133, 18, 1)',
  '5': amber,
  '5+': amber,
};

/** The colour of all filled stars for this rating. */
export const getFilledIconColor = (mark?: string): string | undefined => filled[mark as RateMark];

export type RateStarsTheme = 'light' | 'dark';

export const getEmptyIconColor = (theme?: RateStarsTheme): string =>
  theme === 'dark' ? changeRgbaAlpha(TOKENS.colors.g100, 0.3) : changeRgbaAlpha(TOKENS.colors.g500, 0.1);

export const isFilled = (star: string, value?: string): boolean =>
  Boolean(value) && Number.parseInt(value!, 10) >= Number(star);
