import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { ReviewCard } from './ReviewCard';

const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `${index}`, url: `https://stand.test/${index}.png` }));

it.each([
  [0, 0, undefined],
  [2, 2, undefined],
  [3, 3, undefined],
  [5, 3, '+2'],
])('previews of %i photos at most three and counts the rest', (count, shown, rest) => {
  const onPhotoPress = vi.fn();
  const card = (screenAnimationFinished: boolean) => (
    <ReviewCard images={photos(count)} {...{ onPhotoPress, screenAnimationFinished }} />
  );
  const { rerender } = render(card(false), { wrapper: ThemeProvider });
  expect(screen.queryAllByLabelText(/^Фото/)).toEqual([]);

  rerender(card(true));
  const previews = screen.queryAllByLabelText(/^Фото/);
  for (const preview of previews) fireEvent.click(preview);
  expect(onPhotoPress.mock.calls).toEqual(Array.from({ length: shown }, (_, index) => [index]));
  expect(previews.at(-1)?.textContent || undefined).toBe(rest);
});
