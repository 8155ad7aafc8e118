import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import * as icons from '.';

const draw = (drawn: ReactNode) => render(drawn, { wrapper: ThemeProvider });

it('draws every icon', () => {
  const { container } = draw(Object.entries(icons).map(([name, Icon]) => <Icon key={name} />));
  expect(container.querySelectorAll('svg')).toHaveLength(Object.keys(icons).length);
  expect(container.querySelectorAll('svg:empty')).toHaveLength(0);
});

it('has the size in its name or the given one, which may be a text', () => {
  draw(
    <>
      <icons.Icon16Bell testID="own" />
      <icons.Icon16Bell testID="asked" width="24" height={24} />
    </>,
  );
  expect(screen.getByTestId('own').getAttribute('width')).toBe('16');
  expect(screen.getByTestId('asked').getAttribute('width')).toBe('24');
});

it('is a button once it can be pressed', () => {
  const onPress = vi.fn();
  draw(<icons.Icon24Edit aria-label="Изменить" onPress={onPress} />);
  fireEvent.click(screen.getByRole('button', { name: 'Изменить' }));
  expect(onPress).toHaveBeenCalledOnce();
});
