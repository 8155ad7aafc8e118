import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { LoadingDots } from './LoadingDots';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('lights one dot after another, then none, without rendering the text around them', () => {
  const draw = vi.fn();
  function Status() {
    draw();
    return (
      <Text>
        печатает
        <LoadingDots color="g500" offColor="g100" />
      </Text>
    );
  }
  render(<Status />, { wrapper: ThemeProvider });
  const names: Record<string, string> = { '': 'inherited', 'rgba(255, 255, 255, 1.00)': 'off' };
  const lit = () => screen.getAllByText('.').map((dot) => names[dot.style.color] ?? 'on');
  const seen = Array.from({ length: 6 }, () => {
    const now = lit().join(' ');
    act(() => void vi.advanceTimersByTime(300));
    return now;
  });
  expect(seen).toEqual([
    'inherited inherited inherited',
    'on inherited inherited',
    'on on inherited',
    'on on on',
    'off off off',
    'on off off',
  ]);
  expect(draw).toHaveBeenCalledOnce();
});
