import { useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { type HeadingSize, TOKENS } from '../tokens';
import { headingFont } from './headingFont';
import { measureText } from './measureText';
import { wrapText } from './wrapText';

const sizes: readonly HeadingSize[] = ['xl', 'l', 'm', 's', 'xs'];

/**
 * The largest heading size, up to `startSize`, at which a text fits into this box without cutting a word, and its
 * number of lines. A text that is too long gets the smallest size, and as many lines as fit.
 */
export function calcHeadingSize(
  text: string,
  width: number,
  maxHeight: number,
  startSize: HeadingSize,
): { size: HeadingSize; numberOfLines: number } {
  for (const size of sizes.slice(sizes.indexOf(startSize))) {
    const font = headingFont(size);
    const { lineCount, isWordCut } = wrapText(text, width, (part) => measureText(part, font));
    const room = Math.floor(maxHeight / font.lineHeight);
    if (lineCount <= room && !isWordCut) return { size, numberOfLines: lineCount };
    if (size === 'xs') return { size, numberOfLines: Math.max(1, Math.min(lineCount, room)) };
  }
  throw new Error(`Unknown heading size: ${startSize}`);
}

/** The font size of a small heading. It is reduced if a word would be cut, but never below that of body text. */
export function fitWords(text: string, width: number): number {
  const font = headingFont('xs');
  const isWordCut = (fontSize: number) =>
    wrapText(text, width, (part) => measureText(part, { ...font, fontSize })).isWordCut;
  let { fontSize } = font;
  while (fontSize > TOKENS.deprecatedFonts.body.s.fontSize && isWordCut(fontSize)) fontSize--;
  return fontSize;
}

/** Heading sizes from large to small, each with the maximum number of lines. */
type AdaptedConfig = readonly { size: HeadingSize; maxLines: number }[];

export const deprecatedPredefinedAdaptedConfigForM: AdaptedConfig = [
  { size: 'm', maxLines: 2 },
  { size: 's', maxLines: 3 },
  { size: 'xs', maxLines: Infinity },
];
export const deprecatedPredefinedAdaptedConfigForL: AdaptedConfig = [
  { size: 'l', maxLines: 2 },
  ...deprecatedPredefinedAdaptedConfigForM,
];

/** A heading size for a text of any length. Call `adaptSize` after each layout of the text. */
export function useDeprecatedAdaptedHeadingSize(config: AdaptedConfig) {
  const [{ text, step }, setState] = useState({ text: '', step: 0 });
  const { size, maxLines } = config[step]!;
  const adaptSize = usePersistCallback((laidOutText: string, lineCount: number) => {
    // A new text starts again with the largest size. Its layout event calls this once more.
    if (laidOutText !== text) setState({ text: laidOutText, step: 0 });
    if (laidOutText !== text && step > 0) return;
    if (lineCount > maxLines) setState({ text: laidOutText, step: step + 1 });
  });
  return { size, adaptSize };
}
