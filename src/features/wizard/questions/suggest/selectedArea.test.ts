import { expect, it } from 'vitest';
import { answerFromVariant } from '../../model';
import { addMoreTag, calculateContainerMaxHeightByRowHeight } from './selectedArea';

const tags = 'abcdefgh'
  .split('')
  .map((id) => answerFromVariant({ id, label: id, role: null, comments: null }));

/** Chips 100 wide in an area 354 wide. `rows` says how many are in each row. */
const shown = (rows: number[], moreButtonWidth = 88) => {
  const rowOf = rows.flatMap((count, rowIndex) => Array<number>(count).fill(rowIndex));
  const measures = new Map(
    rowOf.map((rowIndex, index) => [tags[index]!.id, { rowIndex, width: 100 }] as const),
  );
  const entries = addMoreTag(tags.slice(0, rowOf.length || 8), { measures, areaWidth: 390, moreButtonWidth });
  return entries.map(({ label }) => label).join(' ');
};

it.each([
  ['all that fit into two rows', [3, 3], 'a b c d e f'],
  ['a count after the last chip that fits', [3, 2, 3], 'a b c d e Еще 3 f g h'],
  ['a count in place of a chip that leaves it no room', [2, 3, 3], 'a b c d Еще 4 e f g h'],
  ['a count of all that were never measured', [], 'Еще 8 a b c d e f g h'],
])('shows %s', (_what, rows, entries) => {
  expect(shown(rows)).toBe(entries);
});

it('is two rows high, and closed until it knows how high one is', () => {
  expect([-1, 28].map(calculateContainerMaxHeightByRowHeight)).toEqual([0, 80]);
});
