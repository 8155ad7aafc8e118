import { expect, it } from 'vitest';
import { closesOnRelease, getDraggedOffset, getOverlayOpacity, getSheetState, getSheetTop } from './geometry';

it.each([
  [800, 'CLOSED', 0],
  [9999, 'CLOSED', 0],
  [400, 'CLOSING', 0.4],
  [0, 'EXTENDED', 0.8],
  [-1, 'OPENED', 0.8],
])('at offset %d of 800 is %s, over a backdrop of opacity %d', (offset, state, opacity) => {
  expect(getSheetState(offset, 800)).toBe(state);
  expect(getOverlayOpacity(offset, 800)).toBeCloseTo(opacity);
});

it('is below the screen until its content is measured', () => {
  expect(getSheetState(0, 0)).toBe('CLOSED');
  expect(getOverlayOpacity(0, 0)).toBe(0);
  expect(getSheetTop({ offset: 0, contentHeight: 0, handleHeight: 38, screenHeight: 844 })).toBe(844);
});

it.each([
  [0, 106],
  [350, 475],
  [700, 844],
])('pushed down by %d of 700 lies %d below the top of the screen', (offset, top) => {
  expect(getSheetTop({ offset, contentHeight: 700, handleHeight: 38, screenHeight: 844 })).toBeCloseTo(top);
});

it.each([
  ['follows the finger down', 0, 0, 120, 120],
  ['is never pulled above its place', 0, 0, -50, 0],
  ['goes on from where it was caught', 200, 0, -50, 150],
  ['stays while the list scrolls back to its top', 0, 100, 90, 0],
  ['moves on when the list has reached its top', 0, 100, 130, 30],
  ['moves without the list when it was not fully open', 200, 100, 30, 230],
])('%s', (_what, startY, startScroll, translationY, offset) => {
  expect(getDraggedOffset({ startY, startScroll, translationY })).toBe(offset);
});

it.each([
  ['past the middle', 401, 0, 401, true],
  ['exactly in the middle', 400, 0, 400, false],
  ['flung down', 50, 351, 50, true],
  ['flung up from below the middle', 500, -600, 500, false],
  ['touched without a movement', 500, 0, 0, false],
])('decides whether a released sheet closes: %s', (_what, offset, velocityY, translationY, closes) => {
  expect(closesOnRelease({ offset, height: 800, velocityY, translationY })).toBe(closes);
});
