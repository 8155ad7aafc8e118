import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { prepareReviewItemProps, type ReviewItemProps } from '../reviewItem';
import type { ReviewNode } from '../reviewsList';
import { ReviewItem } from './ReviewItem';

const textOf = (review: Partial<ReviewNode>) =>
  render(<ReviewItem {...prepareReviewItemProps(review as ReviewNode)} />, { wrapper: ThemeProvider })
    .container.textContent;
const date = { timestamp: null, relativeDate: '14 мая' };
const services = { main: [{ name: 'чистка труб' }], other: [{ name: 'Уборка' }] };

it.each<[Partial<ReviewNode>, string]>([
  [{ author: 'Мария', date, mark: '5+', services }, 'Мария14 маяХвалитЧистка труб • Уборка'],
  [
    { mark: '4', text: 'Хорошо', price: '1 800 ₽', reply: 'Спасибо!', services: { main: [], other: null } },
    'Стоимость работ:\u00A01 800 ₽ХорошоОтвет специалистаСпасибо!',
  ],
  [{ text: '', price: '' }, ''],
])('shows of %j what there is', (review, text) => {
  expect(textOf(review)).toBe(text);
});

const photos = (count: number): ReviewItemProps['photos'] => [
  { urlPreview: '//a/lost', urlOriginal: null },
  ...Array.from({ length: count }, (_, index) => ({
    urlPreview: `//a/${index}s`,
    urlOriginal: `//a/${index}`,
  })),
];

it.each([
  [0, 0, undefined],
  [6, 6, undefined],
  [8, 6, '+2'],
])('of %i whole photos it shows %i and counts the others', (count, shown, rest) => {
  const onPhotoPressed = vi.fn();
  const review = { ...prepareReviewItemProps({} as ReviewNode), photos: photos(count), onPhotoPressed };
  render(<ReviewItem {...review} />, { wrapper: ThemeProvider });
  const tiles = screen.queryAllByRole('button', { name: /^Фото/ });
  for (const tile of tiles) fireEvent.click(tile);
  expect(onPhotoPressed.mock.calls).toEqual(Array.from({ length: shown }, (_, index) => [index]));
  expect(tiles.at(-1)?.textContent || undefined).toBe(rest);
});
