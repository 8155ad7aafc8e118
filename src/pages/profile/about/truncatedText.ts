/** A line of a text, as laid out. */
export type TextLine = { text: string; width: number };

const TRUNCATED_ROWS_COUNT = 3;
/** Texts that are only slightly longer are shown in full. */
const MOST_SHOWN_LINES = 6;
/** Up to this number of lines, a shortened text expands in place. A longer one opens in a sheet. */
const MOST_LINES_IN_PLACE = 8;
/** The space for "Ещё" at the end of the last line. */
const SHOW_MORE_WIDTH = 34;

export type TruncatedText = {
  /** The text before the dots. */
  text: string;
  opensInPlace: boolean;
};

/** The start of a text with room for "... Ещё" after it. Returns undefined if the whole text can be shown. */
export function truncateText(lines: readonly TextLine[], fullWidth: number): TruncatedText | undefined {
  if (lines.length <= MOST_SHOWN_LINES) return undefined;
  const kept = lines.slice(0, TRUNCATED_ROWS_COUNT);
  const freeWidth = fullWidth - (kept.at(-1)?.width ?? 0);
  const cutCount = freeWidth < SHOW_MORE_WIDTH ? 9 : 2;
  const characters = Array.from(kept.map(({ text }) => text).join('')); // counts an emoji as one character
  return {
    text: characters.slice(0, -cutCount).join('').trimEnd(),
    opensInPlace: lines.length <= MOST_LINES_IN_PLACE,
  };
}
