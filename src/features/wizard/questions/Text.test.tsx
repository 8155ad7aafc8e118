import { fireEvent, screen } from '@testing-library/react';
import { it } from 'vitest';
import { openSlide } from '../../../../tests/openSlide';

it('says why a text is refused', async () => {
  await openSlide('electricity', 5);
  const field = screen.getByPlaceholderText('Например, 24к1985');
  fireEvent.change(field, { target: { value: '24 к 1985' } });
  fireEvent.blur(field);
  fireEvent.click(screen.getByRole('button', { name: 'Дальше' }));
  await screen.findAllByText(/^В коде бывают только/);
});
