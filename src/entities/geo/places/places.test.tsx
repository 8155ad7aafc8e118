import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { GeoPlaceList, GeoPlaceShortList } from '..';

const places = ['Арбат', 'Бутово', 'Выхино', 'Гольяново', 'Дегунино'].map((text) => ({ text }));

it.each([
  [3, undefined],
  [4, 'Еще 1 район'],
  [5, 'Еще 2 района'],
])('of %i places shows the first three, and "%s"', (count, others) => {
  const onExpandClick = vi.fn();
  const items = places.slice(0, count);
  render(<GeoPlaceShortList items={items} onExpandClick={onExpandClick} />, { wrapper: ThemeProvider });
  expect(document.body.textContent).toBe(`Арбат Бутово Выхино${others ?? ''}`);
  if (!others) return;
  fireEvent.click(screen.getByText(others));
  expect(onExpandClick).toHaveBeenCalledExactlyOnceWith(items);
});

it('marks a metro station with a dot for each of its lines', () => {
  const lines = [{ color: 'd41317' }, null, { color: '0071bb' }];
  const items = [null, { text: 'Арбат', geoplace: { lines, coordinates: null } }];
  render(<GeoPlaceList items={items} />, { wrapper: ThemeProvider });
  const colours = [...document.querySelectorAll<HTMLElement>('[style*="background-color"]')];
  expect(colours.map(({ style }) => style.backgroundColor)).toEqual([
    'rgba(212, 19, 23, 1.00)',
    'rgba(0, 113, 187, 1.00)',
  ]);
});
