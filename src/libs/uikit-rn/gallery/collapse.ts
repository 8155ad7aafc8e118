/** "noneed": everything fits. "collapsed": shortened to two lines. "extend": everything is shown. */
export type CollapsedState = 'noneed' | 'collapsed' | 'extend';

export const afterTap: Record<CollapsedState, CollapsedState> = {
  noneed: 'noneed',
  collapsed: 'extend',
  extend: 'collapsed',
};

export type Texts = {
  /** The number of lines of each text, or 0 until it has been measured. */
  descriptionLines: number;
  tagsLines: number;
  hasPrice: boolean;
  hasDescription: boolean;
  hasTags: boolean;
};
export type NumbersOfLines = { numberOfLinesDescription: number; numberOfLinesTags: number };

/**
 * How many lines each text may use. -1 hides the tags until the footer is expanded. `null` until all texts have
 * been measured.
 */
export function roomForTexts(texts: Texts): NumbersOfLines | null {
  const { descriptionLines, tagsLines, hasPrice, hasDescription, hasTags } = texts;
  if ((hasDescription && !descriptionLines) || (hasTags && !tagsLines)) return null;
  const budget = hasPrice ? 4 : 2;
  return descriptionLines > budget
    ? { numberOfLinesDescription: budget, numberOfLinesTags: -1 }
    : { numberOfLinesDescription: 0, numberOfLinesTags: budget - descriptionLines };
}

const keptLines = 2;
/** The space needed for "... Ещё", in characters. */
const cutCharacters = 6;

export const sliceLastCharacters = <Line extends { text: string }>(line: Line): Line => ({
  ...line,
  text: line.text.slice(0, -cutCharacters),
});

/** The visible part of a text that is too long. Undefined if it fits. */
export function keptText(lines: { text: string }[]): string | undefined {
  if (lines.length <= keptLines) return undefined;
  return lines
    .slice(0, keptLines)
    .map((line, index) => (index === keptLines - 1 ? sliceLastCharacters(line) : line).text)
    .join('');
}
