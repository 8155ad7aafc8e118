/**
 * How to format digits: "+[0] [000] [00]". "0" stands for a digit and "9" for an optional one. Brackets only group
 * digits and aren't shown. All other characters are shown as they are.
 */
export type Mask = string;

/** For a field whose mask depends on the typed text. */
export type MaskRule = {
  maskOf: (digits: string) => Mask;
  /** Corrects common mistakes, such as a duplicated prefix. `typed` is what the field contained before formatting. */
  correct: (digits: string, typed: string) => string;
  /**
   * The digits of an inserted text, if it is a complete value that should replace the old one. Undefined if it is
   * only a part.
   */
  readWhole: (text: string) => string | undefined;
};

export const toMaskRule = (mask: Mask | MaskRule): MaskRule =>
  typeof mask === 'string'
    ? { maskOf: () => mask, correct: (digits) => digits, readWhole: () => undefined }
    : mask;

export const digitsOf = (text: string) => text.replace(/\D/g, '');

export const countPlaces = (mask: Mask) => digitsOf(mask).length;

export const countRequiredPlaces = (mask: Mask) => mask.replaceAll(/[^0]/g, '').length;

/**
 * A fixed character only appears together with the digit after it, so that people only ever have to delete digits.
 */
export function fillMask(mask: Mask, digits: string): string {
  let text = '';
  let filled = 0;
  for (const character of mask.replace(/[[\]]/g, '')) {
    if (filled === digits.length) break;
    text += /\d/.test(character) ? digits[filled++] : character;
  }
  return text;
}

/**
 * For a text without digits. When the 7 of "+7" is deleted, the plus sign stays, so that another country code can
 * be typed.
 */
export function keepFixedStart(mask: Mask, text: string): string {
  const [fixedStart = ''] = /^[^\d[]*/.exec(mask) ?? [];
  return fixedStart.startsWith(text) ? text : '';
}

type Selection = { start: number; end: number };
/** A change that the system's text field has already made. */
export type Edit = {
  /** The previous text, and what was selected in it. */
  before: string;
  selection: Selection;
  /** The new text, and the position of the caret. */
  after: string;
  caret: number;
};
type MaskedText = { text: string; digits: string; caret: number };

/**
 * What the field must show after a change: the formatted digits, with the caret next to the same digit as before.
 */
export function applyEdit(mask: Mask | MaskRule, { before, selection, after, caret }: Edit): MaskedText {
  const rule = toMaskRule(mask);
  let left = digitsOf(after.slice(0, caret));
  let right = digitsOf(after.slice(caret));

  const hasOnlyLostFixedCharacter =
    after.length < before.length && selection.start === selection.end && left + right === digitsOf(before);
  if (hasOnlyLostFixedCharacter) {
    // The customer wanted to delete the digit next to it.
    if (caret === selection.start) right = right.slice(1);
    else left = left.slice(0, -1);
  }

  const digits = rule.readWhole(insertedPart(before, after, caret)) ?? rule.correct(left + right, after);
  if (digits !== left + right) {
    left = digits;
    right = '';
  }

  const finalMask = rule.maskOf(left + right);
  // A full field ignores digits typed into its middle. Otherwise, they would push out those at the end.
  left = left.slice(0, Math.max(0, countPlaces(finalMask) - right.length));
  if (left + right === '') {
    const text = keepFixedStart(finalMask, after);
    return { text, digits: '', caret: text.length };
  }
  const text = fillMask(finalMask, left + right);
  return { text, digits: digitsOf(text), caret: caretBehind(text, left.length) };
}

/**
 * Phones report a new text before the new position of the caret. But typing, deleting and pasting don't change the
 * text after the old selection, so the caret is where that text starts.
 */
export function findCaret(before: string, { start, end }: Selection, after: string): number {
  const tail = before.slice(end);
  if (after.endsWith(tail)) return after.length - tail.length;
  const isDeletedForwards = after.length < before.length && after.startsWith(before.slice(0, start));
  return isDeletedForwards ? start : after.length;
}

function caretBehind(text: string, digitCount: number): number {
  if (digitCount === 0) return Math.max(0, text.search(/\d/));
  let seen = 0;
  let position = 0;
  while (position < text.length && seen < digitCount) if (/\d/.test(text[position++]!)) seen++;
  return position;
}

/** The text that was typed, pasted or filled in automatically. */
function insertedPart(before: string, after: string, caret: number): string {
  let start = 0;
  while (start < before.length && before[start] === after[start]) start++;
  // Both texts may start with the same "+", although all digits are new.
  const isReplaced = caret === after.length && !/\d/.test(after.slice(0, start));
  return isReplaced ? after : after.slice(start, caret);
}
