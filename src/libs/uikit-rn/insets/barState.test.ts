import { expect, it } from 'vitest';
import { windowInsetsOf } from './barState';

const additional = {
  insetAndroidWithNavigationBar: 0,
  insetAndroidWithGestureBar: 4,
  insetAndroidWithoutBars: 16,
  insetIOSWithBottomBar: 0,
  insetIOSWithoutBars: 16,
};

it.each([
  ['android', 48, 'androidNavigationBar', 48],
  ['android', 35, 'androidNavigationBar', 35],
  ['android', 34, 'androidGestureBar', 38],
  ['android', 0, 'androidWithoutBars', 16],
  ['ios', 34, 'iosWithBottomBar', 34],
  ['ios', 0, 'iosWithoutBars', 16],
  ['web', 20, 'exception', 0],
])('%s with %i points taken at the bottom is "%s"', (system, safeBottom, state, bottom) => {
  expect(windowInsetsOf(system, { top: 24, bottom: safeBottom }, additional)).toEqual({
    top: state === 'exception' ? 0 : 24,
    bottom,
    additionalBottom: state === 'exception' ? 0 : bottom - safeBottom,
    state,
  });
});
