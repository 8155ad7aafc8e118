import { fireEvent, screen } from '@testing-library/react';
import { it } from 'vitest';
import { openSlide } from '../../../../tests/openSlide';

it('says which answer is missing, though others only see it shake', async () => {
  await openSlide('tap', 1);
  fireEvent.click(screen.getByRole('button', { name: 'Дальше' }));
  await screen.findByText(/^Выберите, что ближе/);
});

it('names an option whose number is written between two words', async () => {
  await openSlide('moving', 1);
  screen.getByRole('checkbox', { name: 'Коробки, сколько?, шт.' });
});

it('names a question that fills the slide with a map', async () => {
  await openSlide('tap', 4);
  screen.getByRole('heading', { name: 'Куда приехать?' });
});
