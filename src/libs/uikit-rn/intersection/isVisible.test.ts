import { expect, it } from 'vitest';
import { isVisible } from './isVisible';

const half = { minVisiblePercent: 50, minFillViewportPercent: 50 };
const whole = { minVisiblePercent: 100, minFillViewportPercent: 100 };

it.each([
  ['half of it below the edge', 700, 200, half, true],
  ['more than half of it below', 720, 200, half, false],
  ['more than half of it above', -120, 200, half, false],
  ['much of a long one, which fills the list', -2000, 2500, half, true],
  ['all of it, but for rounding', 600.3, 200, whole, true],
  ['a part of it where all is asked', 650, 200, whole, false],
  ['nothing of it', 900, 200, half, false],
  ['one without height', 100, 0, half, false],
])('decides whether an element is visible: %s', (_name, top, height, settings, isSeen) => {
  expect(isVisible({ top: 1000 + top, height }, { top: 1000, height: 800 }, settings)).toBe(isSeen);
});
