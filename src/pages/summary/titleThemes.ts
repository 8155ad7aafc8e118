import { type ColorToken, TOKENS } from '@libs/uikit-rn';

type TitleTheme = { backgroundColor: string; color: ColorToken };

/** The style of a summary's header: light for a draft, and dark for a created order. */
export const titleThemes = {
  created: { backgroundColor: TOKENS.colors.tempDark, color: 'g100' },
  draft: { backgroundColor: TOKENS.colors.g200, color: 'g500' },
} satisfies Record<string, TitleTheme>;
