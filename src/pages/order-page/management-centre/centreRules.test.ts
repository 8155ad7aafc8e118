import { expect, it } from 'vitest';
import { getDisabledBoostText } from './actions/boostCountdown';
import { nextPillPlace } from './small-card/pillPlace';

it.each([
  ['a little down', [0, 20], 'center'],
  ['further down', [0, 20, 31], 'corner'],
  ['a little back', [0, 31, 45, 40], 'corner'],
  ['back to the start', [0, 31, 45, 0], 'center'],
  ['up after a long way down', [0, 31, 200, 199], 'center'],
  ['beyond the start', [0, -40, -80], 'center'],
  ['back from beyond the end', [0, 100, 620, 610], 'corner'],
])('the pill is where it should be after scrolling %s', (_how, offsets, place) => {
  let isInCenter = true;
  let last = 0;
  let previous: number | null = null;
  for (const offset of offsets) {
    const next = nextPillPlace({ offset, previous, last, max: 600, isInCenter });
    if (next) [isInCenter, last] = [next === 'center', offset];
    previous = offset;
  }
  expect(isInCenter ? 'center' : 'corner').toBe(place);
});

it.each([
  [-5, ''],
  [0, ''],
  [1, '0:01'],
  [60, '0:01'],
  [61, '0:02'],
  [3600, '1:00'],
  [3601, '1:01'],
  [24 * 3600, '24:00'],
  [25 * 3600, '25:00'],
])('says when an order can be boosted again in %i seconds: %s', (seconds, wait) => {
  expect(getDisabledBoostText(seconds)).toBe(wait ? `Выделить заказ\nчерез ${wait}` : 'Выделить\nзаказ');
});
