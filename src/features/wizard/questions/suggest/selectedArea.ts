import type { AnswerChoice } from '../../model';

/** The maximum height of the selected chips while not searching. */
export const MAX_SELECTED_AREA_HEIGHT = 320;
/** The number of rows that remain visible during a search. */
export const MAX_ROW_WHEN_SEARCHING = 2;
export const CONTENT_PADDING = 18;
export const CONTENT_BOTTOM = 12;
export const TAGS_ROW_GAP = 12;
export const TAGS_COLUMN_GAP = 6;

/** Represents the chips that don't fit. */
export type MoreTag = { label: string; moreTag: true };
export const isMoreTag = (entry: AnswerChoice | MoreTag): entry is MoreTag => 'moreTag' in entry;

/** The position of a chip when all of them are shown. Rows count from 0. */
type TagMeasure = { rowIndex: number; width: number };
export type SelectedAreaSizes = {
  measures: ReadonlyMap<string, TagMeasure>;
  areaWidth: number;
  moreButtonWidth: number;
};

export const calculateContainerMaxHeightByRowHeight = (rowHeight: number): number =>
  rowHeight > 0
    ? MAX_ROW_WHEN_SEARCHING * rowHeight + (MAX_ROW_WHEN_SEARCHING - 1) * TAGS_ROW_GAP + CONTENT_BOTTOM
    : 0;

/** If the chips don't fit into two rows, adds a chip such as "Еще 3" at the end of the second. */
export function addMoreTag(
  tags: readonly AnswerChoice[],
  { measures, areaWidth, moreButtonWidth }: SelectedAreaSizes,
): (AnswerChoice | MoreTag)[] {
  const rowOf = ({ id }: AnswerChoice) => measures.get(id)?.rowIndex ?? MAX_ROW_WHEN_SEARCHING;
  const firstHidden = tags.findIndex((tag) => rowOf(tag) >= MAX_ROW_WHEN_SEARCHING);
  if (firstHidden < 0) return [...tags];
  const lastRow = tags.slice(0, firstHidden).filter((tag) => rowOf(tag) === MAX_ROW_WHEN_SEARCHING - 1);
  const taken = lastRow.reduce((sum, { id }) => sum + measures.get(id)!.width + 2 * TAGS_COLUMN_GAP, 0);
  const free = areaWidth - 2 * CONTENT_PADDING - taken;
  // If there is no space left, it replaces the last chip.
  const place = free > moreButtonWidth + 2 * TAGS_COLUMN_GAP ? firstHidden : Math.max(0, firstHidden - 1);
  const more: MoreTag = { label: `Еще ${tags.length - place}`, moreTag: true };
  return [...tags.slice(0, place), more, ...tags.slice(place)];
}
