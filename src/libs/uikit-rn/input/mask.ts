/**
 * How typed digits are laid out: "+[0] [000] [00]". "0" is a place for a digit, "9" for one that may stay empty; the
 * brackets only group places and are not shown; everything else is shown as it stands.
 */
export type Mask = string;

/** For a field whose mask follows from what is typed into it. */
export type MaskRule = {
  maskOf: (digits: string) => Mask;
  /** The digits of a text that stands for the whole value wherever it was put in; nothing when it is a part of one. */
  readWhole: (text: string) => string | undefined;
};

export const toMaskRule = (mask: Mask | MaskRule): MaskRule =>
  typeof mask === 'string' ? { maskOf: () => mask, readWhole: () => undefined } : mask;

export const digitsOf = (text: string) => text.replace(/\D/g, '');

export const countPlaces = (mask: Mask) => digitsOf(mask).length;

/** A fixed character waits for the digit after it, so that nothing has to be deleted but digits. */
export function fillMask(mask: Mask, digits: string): string {
  let text = '';
  let filled = 0;
  for (const character of mask.replace(/[[\]]/g, '')) {
    if (filled === digits.length) break;
    text += /\d/.test(character) ? digits[filled++] : character;
  }
  return text;
}

/** What a text without digits shows: of "+7" the plus may stay, so that another code can be typed behind it. */
export function keepFixedStart(mask: Mask, text: string): string {
  const [fixedStart = ''] = /^[^\d[]*/.exec(mask) ?? [];
  return fixedStart.startsWith(text) ? text : '';
}

type Selection = { start: number; end: number };
/** What a system's field has just done by itself. */
export type Edit = {
  /** The text it showed, and what stood selected in it. */
  before: string;
  selection: Selection;
  /** The text it shows now, and where the caret is. */
  after: string;
  caret: number;
};
type MaskedText = { text: string; digits: string; caret: number };

/** What the field is to show instead: the digits in their places and the caret beside the digit it stood beside. */
export function applyEdit(mask: Mask | MaskRule, { before, selection, after, caret }: Edit): MaskedText {
  const rule = toMaskRule(mask);
  let left = digitsOf(after.slice(0, caret));
  let right = digitsOf(after.slice(caret));

  const hasOnlyLostFixedCharacter =
    after.length < before.length && selection.start === selection.end && left + right === digitsOf(before);
  if (hasOnlyLostFixedCharacter) {
    // The finger meant the digit beside it.
    if (caret === selection.start) right = right.slice(1);
    else left = left.slice(0, -1);
  }

  const inserted = after.slice(sharedStart(before, after), caret);
  const places = countPlaces(rule.maskOf(left + right));
  const whole =
    rule.readWhole(inserted) ?? (left.length + right.length > places && rule.readWhole(left + right));
  if (whole) {
    left = whole;
    right = '';
  }

  const finalMask = rule.maskOf(left + right);
  // A full field takes no more: what is typed into its middle must not push out its end.
  left = left.slice(0, Math.max(0, countPlaces(finalMask) - right.length));
  if (left + right === '') {
    const text = keepFixedStart(finalMask, after);
    return { text, digits: '', caret: text.length };
  }
  const text = fillMask(finalMask, left + right);
  return { text, digits: digitsOf(text), caret: caretBehind(text, left.length) };
}

/**
 * Phones tell a new text before they tell where the caret is in it, but what stood behind the old selection does not
 * change while one types, deletes or pastes.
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

function sharedStart(one: string, other: string): number {
  let length = 0;
  while (length < one.length && one[length] === other[length]) length++;
  return length;
}
