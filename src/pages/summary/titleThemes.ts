import { type ColorToken, TOKENS } from '@libs/uikit-rn';

type TitleTheme = { backgroundColor: string; color: ColorToken };

/** How a summary's header looks: a draft is light, an order that was created is dark. */
export const titleThemes = {
  created: { backgroundColor: TOKENS.colors.tempDark, color: 'g100' },
  draft: { backgroundColor: TOKENS.colors.g200, color: 'g500' },
} satisfies Record<string, TitleTheme>;
