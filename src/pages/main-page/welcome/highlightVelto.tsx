import { Typography } from '@libs/uikit-rn';

export const VELTO_REG = /[Вв]елто/;
export const VELTO_LETTERS_COUNT = 5;

/** Turns the product's name into a link. */
export function highlightVelto(text: string, onPress: () => void) {
  const start = text.search(VELTO_REG);
  if (start < 0) return text;
  const end = start + VELTO_LETTERS_COUNT;
  return [
    text.slice(0, start),
    <Typography key="name" font="HeadingL" color="error500" suppressHighlighting onPress={onPress}>
      {text.slice(start, end)}
    </Typography>,
    text.slice(end),
  ];
}
