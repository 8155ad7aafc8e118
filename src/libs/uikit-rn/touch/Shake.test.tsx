import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Shake } from './Shake';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('reports the end of each shake, after the delay', () => {
  const onShakeComplete = vi.fn();
  const shaking = (needShake: boolean) => (
    <Shake needShake={needShake} shakeCompleteDelay={300} onShakeComplete={onShakeComplete} />
  );
  const { rerender } = render(shaking(false));
  for (const times of [1, 2]) {
    rerender(shaking(true));
    act(() => void vi.advanceTimersByTime(699));
    expect(onShakeComplete).toHaveBeenCalledTimes(times - 1);
    act(() => void vi.advanceTimersByTime(1));
    expect(onShakeComplete).toHaveBeenCalledTimes(times);
    rerender(shaking(false));
  }
});
