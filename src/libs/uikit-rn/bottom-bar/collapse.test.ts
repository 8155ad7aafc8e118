import { expect, it } from 'vitest';
import { afterScroll, atTop } from './collapse';

it.each([
  ['stays for a little way down', [10], true],
  ['hides further down', [10, 11], false],
  ['counts the way down from where it began', [200, 100, 105, 111], false],
  ['stays hidden for a little way up', [500, 470], false],
  ['comes back further up', [500, 469], true],
  ['comes back further up, also after an earlier little way up', [500, 480, 3000, 2969], true],
  ['comes back at the top', [20, 0], true],
  ['comes back beyond the top', [20, -5], true],
])('%s', (_name, offsets, isShown) => {
  expect(offsets.reduce(afterScroll, atTop).isShown).toBe(isShown);
});
