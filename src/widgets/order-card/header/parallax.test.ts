import { expect, it } from 'vitest';
import { parallax } from './parallax';

it.each([
  ['at rest', 0, 96, [0, 0, 0]],
  ['pulled down', -50, 96, [0, 0, 0]],
  ['half open', 48, 96, [0.5, 48, 12]],
  ['collapsed', 96, 96, [1, 96, 24]],
  ['scrolled on', 300, 96, [1, 96, 75]],
  ['scrolled far', 900, 96, [1, 96, 96]],
  ['without room for a title', 0, -4, [1, 0, 0]],
])('a header that is %s', (_name, scrolled, distance, [way, lift, titleLift]) => {
  expect(parallax(scrolled, distance)).toEqual({ way, lift, titleLift });
});
