import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { Vibro } from '../touch/Vibro';
import { getEmptyIconColor, getFilledIconColor, isFilled, RATE_MARKS_ARRAY } from './marks';
import { RateStars } from './RateStars';
import { RateStarsWithoutAnimation } from './RateStarsWithoutAnimation';

it.each([
  [undefined, '☆☆☆☆☆', undefined],
  ['', '☆☆☆☆☆', undefined],
  ['3', '★★★☆☆', 'rgba(240, 103, 28, 1)'],
  ['5', '★★★★★', 'rgba(255, 184, 0, 1)'],
  ['5+', '★★★★★', 'rgba(255, 184, 0, 1)'],
])('shows the mark %j as %s', (value, stars, color) => {
  expect(RATE_MARKS_ARRAY.map((star) => (isFilled(star, value) ? '★' : '☆')).join('')).toBe(stars);
  expect(getFilledIconColor(value)).toBe(color);
});

it('keeps empty stars pale on light and dark backgrounds', () => {
  expect(getEmptyIconColor()).toBe('rgba(21, 22, 30, 0.1)');
  expect(getEmptyIconColor('dark')).toBe('rgba(255, 255, 255, 0.3)');
});

const Moving = (props: Omit<ComponentProps<typeof RateStars>, 'height'>) => (
  <RateStars {...props} height={useSharedValue(48)} />
);

it.each([
  ['moving', Moving, 1],
  ['still', RateStarsWithoutAnimation, 0],
])('reports the pressed star of a %s row once', async (_name, Row, vibrations) => {
  const vibrate = vi.spyOn(Vibro, 'play').mockReturnValue(undefined);
  const onChange = vi.fn();
  const { rerender } = render(<Row value="5+" onChange={onChange} />, { wrapper: ThemeProvider });
  expect(screen.getByRole('radio', { checked: true }).getAttribute('aria-label')).toBe('5 из 5');
  await act(async () => {
    const star = screen.getByLabelText('2 из 5');
    fireEvent.keyDown(star, { key: 'Enter' });
    fireEvent.keyUp(star, { key: 'Enter' });
  });
  expect(onChange.mock.calls).toEqual([['2']]);
  expect(vibrate).toHaveBeenCalledTimes(vibrations);

  rerender(<Row value="5+" />);
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByRole('img').getAttribute('aria-label')).toBe('Оценка 5+ из 5');
});
