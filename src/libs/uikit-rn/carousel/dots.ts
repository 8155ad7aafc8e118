// The indicator has seven slots. The mark for the current slide only moves between the inner three. When it reaches
// their edge, the dots move instead, and the outer ones are smaller if more slides follow.

const SMALL = 6;
const SIZE_STEP = 2;
const MEDIUM = SMALL + SIZE_STEP;
const LARGE = MEDIUM + SIZE_STEP;

const LEFTMOST_CURRENT_SLIDE_POSITION = 2;
const RIGHTMOST_CURRENT_SLIDE_POSITION = 4;

const slotsNumber = 7;

export const slotsFor = (slidesNumber: number): number[] =>
  slidesNumber < 3 ? [2, 3] : Array.from({ length: slotsNumber }, (_, slot) => slot);

export type Mark = {
  slide: number;
  /** The slot of the current slide. */
  position: number;
  /** The slot that the mark has just left, which stays dark for a moment. */
  temporaryEmboldened?: number;
};

export const markAtStart: Mark = { slide: 0, position: LEFTMOST_CURRENT_SLIDE_POSITION };

/** Moves the mark by one slot, however many slides were skipped. */
export function moveMark({ slide: before, position: left }: Mark, slide: number): Mark {
  const step = slide > before ? 1 : -1;
  const position = Math.min(
    Math.max(left + step, LEFTMOST_CURRENT_SLIDE_POSITION),
    RIGHTMOST_CURRENT_SLIDE_POSITION,
  );
  return { slide, position, temporaryEmboldened: position - step };
}

type Slot = {
  indexInArray: number;
  slidesNumber: number;
  currentSlide: number;
  currentSlideOnPosition: number;
};
export type CircleParams = {
  size: number;
  /** Whether there is no slide for this slot. */
  empty: boolean;
  dark: boolean;
};

export function determineCircleParams({
  indexInArray: slot,
  slidesNumber,
  currentSlide,
  currentSlideOnPosition,
}: Slot): CircleParams {
  if (slot === currentSlideOnPosition) return { size: LARGE, empty: false, dark: true };

  const slide = currentSlide - currentSlideOnPosition + slot;
  if (slot < LEFTMOST_CURRENT_SLIDE_POSITION) {
    const empty = slide < 0;
    const size = slot === 0 ? SMALL : MEDIUM;
    return { size: empty ? LARGE : size, empty, dark: false };
  }
  if (slot > RIGHTMOST_CURRENT_SLIDE_POSITION) {
    const hasMoreBehind = slide + slotsNumber - slot < slidesNumber || currentSlide === slidesNumber - 3;
    const size = slot === slotsNumber - 1 ? MEDIUM : LARGE;
    return { size: hasMoreBehind ? size : size - SIZE_STEP, empty: slide >= slidesNumber, dark: false };
  }
  return { size: LARGE, empty: false, dark: false };
}

type Shown = { empty: boolean; temporaryEmboldened: boolean };

/** How many milliseconds a dot takes to change. Dots appear and disappear immediately. */
export function getDuration(now: Shown, before: Shown = now): number {
  if (now.empty || before.empty) return 0;
  if (before.temporaryEmboldened) return 150;
  return now.temporaryEmboldened ? 20 : 90;
}
