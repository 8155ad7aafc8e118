import { expect, it } from 'vitest';
import { changeRgbaAlpha } from '../tokens/changeRgbaAlpha';
import { linearInterpolation } from './linearInterpolation';

it('draws straight lines between the points, and is constant beyond them', () => {
  const radius = linearInterpolation([
    [-Infinity, 0],
    [14.6, 0],
    [15, 50],
    [16, 110],
    [17, 200],
    [20, 650],
    [Infinity, 650],
  ]);
  expect([-5, 14, 15, 15.5, 17, 21].map(radius)).toEqual([0, 0, 50, 80, 200, 650]);
  expect(
    [0, 3].map(
      linearInterpolation([
        [1, 5],
        [2, 7],
      ]),
    ),
  ).toEqual([5, 7]);
});

it.each([
  ['rgba(21, 22, 30, 1)', 'rgba(21, 22, 30, 0.3)'],
  ['rgba(21,22,30,1)', 'rgba(21,22,30,1)'],
  ['#15161e', '#15161e'],
  ['rgb(21, 22, 30)', 'rgb(21, 22, 30)'],
])('makes a translucent %s: %s', (color, translucent) => {
  expect(changeRgbaAlpha(color, 0.3)).toBe(translucent);
});
