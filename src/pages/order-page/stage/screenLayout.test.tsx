import { expect, it } from 'vitest';
import {
  containerHeightWithoutHeader,
  expectedHeaderHeight,
  scrollListTopOffset,
  totalHeight,
} from './screenLayout';

it.each([
  [undefined, 57, 0],
  [0, 57, 0],
  [80, 57, 294],
])('with a title of %s the header is expected to be high', (titleHeight, safe, height) => {
  expect(expectedHeaderHeight(titleHeight, safe)).toBe(height);
});

const window = 844;
/** The visible part of the header ends at 216. */
const measured = (raise: number) => ({ headerHeight: raise === 0 ? 280 : 280 + window, raise });

it.each([
  ['before it was measured', { headerHeight: 0, raise: 0 }, 0, 0, [-64, -69, 844]],
  ['that is there at once', measured(0), 0, 800, [216, 211, 520]],
  ['that has still to rise', measured(window), window, 800, [216, 1055, 520]],
  ['that has risen', measured(window), 0, 800, [216, 211, 520]],
])('the content %s', (_name, header, translateY, containerHeight, [top, total, rest]) => {
  expect(scrollListTopOffset(header)).toBe(top);
  expect(totalHeight(header, translateY)).toBe(total);
  expect(containerHeightWithoutHeader(header, containerHeight, window)).toBe(rest);
});
