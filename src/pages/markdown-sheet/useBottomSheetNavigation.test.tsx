import { act, renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useBottomSheetNavigation } from './useBottomSheetNavigation';

it.each([
  [1, '>', ['single first last', 'single first last']],
  [2, '>><<', ['first', 'last', 'last', 'first', 'first']],
  [3, '>><<', ['first', '', 'last', '', 'first']],
])('pages through %i: %s', (count, steps, expected) => {
  const { result } = renderHook(() => useBottomSheetNavigation(count, 0));
  const look = () => {
    const { isSingle, isFirst, isLast } = result.current;
    return [isSingle && 'single', isFirst && 'first', isLast && 'last'].filter(Boolean).join(' ');
  };
  const seen = [look()];
  for (const step of steps) {
    act(step === '>' ? result.current.navigateNext : result.current.navigatePrev);
    seen.push(look());
  }
  expect(seen).toEqual(expected);
});
