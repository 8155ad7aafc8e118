import { describe, expect, it } from 'vitest';
import { applyEdit, fillMask, findCaret } from './mask';

const mask = '+[0] [000] [000] [00] [00]';

/** Reads the position of the caret ("|") or the selection ("‹…›") from a text. */
function readMarks(marked: string) {
  const start = marked.search(/[|‹]/);
  const text = marked.replace(/[|‹›]/g, '');
  return { text, start, end: marked.includes('›') ? marked.indexOf('›') - 1 : start };
}

describe('a masked text', () => {
  it.each([
    ['', ''],
    ['7', '+7'],
    ['7912', '+7 912'],
    ['79123', '+7 912 3'],
    ['791234567890000', '+7 912 345 67 89'],
  ])('lays out the digits "%s" as "%s"', (digits, text) => {
    expect(fillMask(mask, digits)).toBe(text);
  });

  it('fills optional places like any other', () => {
    expect(fillMask('+[000] [99] [099] [00] [00]', '421199999999')).toBe('+421 19 999 99 99');
  });

  it.each([
    ['typing at the end', '+7 912|', '+7 9123|', '+7 912 3|'],
    ['typing in the middle', '+7 91|2 34', '+7 910|2 34', '+7 910| 234'],
    ['typing over a selection', '+7 ‹912 3›45', '+7 8|45', '+7 8|45'],
    ['typing before the plus', '|+7 912', '4|+7 912', '+4| 791 2'],
    ['typing a letter', '+7 9|12', '+7 9a|12', '+7 9|12'],
    ['deleting the last digit of a group', '+7 912 3|', '+7 912 |', '+7 912|'],
    ['deleting in the middle', '+7 912| 345 67', '+7 91| 345 67', '+7 91|3 456 7'],
    ['deleting a blank', '+7 912 |345', '+7 912|345', '+7 91|3 45'],
    ['deleting a blank forwards', '+7 912| 345', '+7 912|345', '+7 912| 45'],
    ['cutting a blank alone', '+7 912‹ ›345', '+7 912|345', '+7 912| 345'],
    ['deleting the plus', '+|7 912', '|7 912', '+|7 912'],
    ['deleting the last digit', '+7|', '+|', '+|'],
    ['deleting all', '‹+7 912›', '|', '|'],
    ['typing into a full field', '+7 912| 345 67 89', '+7 9120| 345 67 89', '+7 912| 345 67 89'],
    ['pasting into a full field', '+7 912 345 67 ‹89›', '+7 912 345 67 12345|', '+7 912 345 67 12|'],
  ])('keeps the caret beside its digit after %s', (_action, was, became, shown) => {
    const before = readMarks(was);
    const after = readMarks(became);
    const edit = { before: before.text, selection: before, after: after.text, caret: after.start };
    const { text, caret } = applyEdit(mask, edit);
    expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(shown);
    // Phones report the new text without the caret, so it must be calculated.
    expect(findCaret(before.text, before, after.text)).toBe(after.start);
  });
});
