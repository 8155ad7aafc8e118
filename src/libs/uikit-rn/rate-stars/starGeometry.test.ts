import { expect, it } from 'vitest';
import { extraStars, fifthStarPose, gapAfterStar } from './starGeometry';

it.each([
  [8, 2, { offset: 0.67, upper: 2.67, lower: 0.67, shift: 0.53 }, 0.27],
  [16, 4, { offset: 1.33, upper: 5.33, lower: 3.33, shift: 1.07 }, 0.53],
  [20, 6, { offset: 1.67, upper: 6.67, lower: 4.67, shift: 1.33 }, 0.67],
  [24, 8, { offset: 2, upper: 8, lower: 6, shift: 1.6 }, 0.8],
  [48, 10, { offset: 4, upper: 16, lower: 14, shift: 3.2 }, 1.6],
  [72, 12, { offset: 6, upper: 24, lower: 22, shift: 4.8 }, 2.4],
])('lays out stars of %i points', (height, gap, extra, lift) => {
  expect(gapAfterStar(height)).toBeCloseTo(gap, 2);
  for (const [name, length] of Object.entries(extraStars(height)))
    expect(length, name).toBeCloseTo(extra[name as keyof typeof extra], 2);
  const [left, turn, up] = fifthStarPose(height, 1);
  expect([left?.translateX, turn?.rotate, up?.translateY]).toEqual([
    expect.closeTo(-extra.offset, 2),
    '-10deg',
    expect.closeTo(-lift, 2),
  ]);
});
