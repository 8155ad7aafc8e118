/** A line of a text as it was laid out. */
export type TextLine = { text: string; width: number };

const TRUNCATED_ROWS_COUNT = 3;
/** Texts that are hardly longer are shown whole. */
const MOST_SHOWN_LINES = 6;
/** Up to here a cut text opens where it is. A longer one gets a sheet of its own. */
const MOST_LINES_IN_PLACE = 8;
/** What "Ещё" needs at the end of the last line. */
const SHOW_MORE_WIDTH = 34;

export type TruncatedText = {
  /** Ends where the dots begin. */
  text: string;
  opensInPlace: boolean;
};

/** The beginning of a text with room for "... Ещё" after it, or nothing if the whole text can be shown. */
export function truncateText(lines: readonly TextLine[], fullWidth: number): TruncatedText | undefined {
  if (lines.length <= MOST_SHOWN_LINES) return undefined;
  const kept = lines.slice(0, TRUNCATED_ROWS_COUNT);
  const freeWidth = fullWidth - (kept.at(-1)?.width ?? 0);
  const cutCount = freeWidth < SHOW_MORE_WIDTH ? 9 : 2;
  const characters = Array.from(kept.map(({ text }) => text).join('')); // an emoji is one of them
  return {
    text: characters.slice(0, -cutCount).join('').trimEnd(),
    opensInPlace: lines.length <= MOST_LINES_IN_PLACE,
  };
}
