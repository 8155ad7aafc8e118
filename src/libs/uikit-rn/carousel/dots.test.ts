import { expect, it } from 'vitest';
import { determineCircleParams, getDuration, type Mark, markAtStart, moveMark, slotsFor } from './dots';

/** The sizes of the dots, with the current one in brackets and "·" for an empty slot. */
function draw({ slide, position }: Mark, slidesNumber: number): string {
  const dots = slotsFor(slidesNumber).map((indexInArray) => {
    const at = { indexInArray, slidesNumber, currentSlide: slide, currentSlideOnPosition: position };
    const { size, empty, dark } = determineCircleParams(at);
    if (empty) return '·';
    return dark ? `[${size}]` : `${size}`;
  });
  return dots.join(' ');
}

it.each([
  [
    10,
    [
      '· · [10] 10 10 10 8',
      '· · 10 [10] 10 10 8',
      '· · 10 10 [10] 10 8',
      '· 8 10 10 [10] 10 8',
      '6 8 10 10 [10] 10 8',
      '6 8 10 10 [10] 10 8',
      '6 8 10 10 [10] 10 8',
      '6 8 10 10 [10] 10 8',
      '6 8 10 10 [10] 8 ·',
      '6 8 10 10 [10] · ·',
    ],
  ],
  [3, ['· · [10] 10 10 · ·', '· · 10 [10] 10 · ·', '· · 10 10 [10] · ·']],
  [2, ['[10] 10', '10 [10]']],
])('shows %i slides, one after another', (slidesNumber, rows) => {
  let mark = markAtStart;
  const drawn = rows.map((_, slide) => {
    if (slide > 0) mark = moveMark(mark, slide);
    return draw(mark, slidesNumber);
  });
  expect(drawn).toEqual(rows);
});

it.each([
  ['forward', 0, 2, 1, { position: 3, temporaryEmboldened: 2 }],
  ['far forward, by one slot', 0, 2, 7, { position: 3, temporaryEmboldened: 2 }],
  ['forward at the last slot', 5, 4, 6, { position: 4, temporaryEmboldened: 3 }],
  ['back', 5, 4, 4, { position: 3, temporaryEmboldened: 4 }],
  ['back at the first slot', 3, 2, 2, { position: 2, temporaryEmboldened: 3 }],
])('moves the mark %s and leaves a trace', (_name, before, position, slide, expected) => {
  expect(moveMark({ slide: before, position }, slide)).toEqual({ slide, ...expected });
});

const plain = { empty: false, temporaryEmboldened: false };
const empty = { ...plain, empty: true };
const bold = { ...plain, temporaryEmboldened: true };
it.each([
  ['a plain dot', plain, plain, 90],
  ['a dot that turns bold', bold, plain, 20],
  ['a bold dot that fades', plain, bold, 150],
  ['a dot that appears', plain, empty, 0],
  ['a dot that disappears', empty, bold, 0],
])('gives %s its duration', (_name, now, before, duration) => {
  expect(getDuration(now, before)).toBe(duration);
});
