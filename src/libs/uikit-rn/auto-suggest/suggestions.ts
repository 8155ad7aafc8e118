/** A suggestion. Additional fields are passed to the row and the callbacks unchanged. */
export type AutoSuggestItem = {
  text: string;
  /** Shown on the second line. */
  description?: string;
  /** The text with the match in brackets: "[Мос]ква". */
  highlight?: string;
  key?: string | number;
  id?: string | number;
  _id?: string | number;
  index?: string | number;
};
export type ItemKey = string | number;

export const GetSuggestionsMode = { startsWith: 'STARTS_WITH', contains: 'CONTAINS' } as const;

export type GetSuggestionsOptions = {
  mode?: (typeof GetSuggestionsMode)[keyof typeof GetSuggestionsMode];
  withHighlighting?: boolean;
};

/** The matching items, in their original order. An empty query returns the whole list. */
export function getSuggestions<Item extends AutoSuggestItem>(
  query: string,
  items: Item[],
  { mode = 'STARTS_WITH', withHighlighting = false }: GetSuggestionsOptions = {},
): Item[] {
  const sought = query.trim().toLowerCase();
  if (!sought) return items;
  return items.flatMap((item) => {
    const position = item.text.toLowerCase().indexOf(sought);
    if (!isMatch(position, mode)) return [];
    const end = position + sought.length;
    const highlight = withHighlighting
      ? `${item.text.slice(0, position)}[${item.text.slice(position, end)}]${item.text.slice(end)}`
      : undefined;
    return [{ ...item, highlight }];
  });
}

function isMatch(position: number, mode: string): boolean {
  if (mode === GetSuggestionsMode.startsWith) return position === 0;
  if (mode === GetSuggestionsMode.contains) return position >= 0;
  throw 'unsupported mode';
}

export const getItemKey = ({ key, id, _id, index }: AutoSuggestItem, position: number): ItemKey =>
  key || id || _id || index || String(position);

export type HighlightedPart = { highlighted: boolean; text: string };

/** Splits a text at its brackets. Empty pairs of brackets are dropped. */
export function getHighlightedParts(highlight?: string): HighlightedPart[] | undefined {
  const pieces = highlight?.match(/[^[\]]+|\[.+?\]/g);
  return pieces?.map((piece) => ({
    highlighted: piece.includes('['),
    text: piece.replace(/[[\]]/g, ''),
  }));
}
