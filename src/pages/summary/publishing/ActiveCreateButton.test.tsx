import { fireEvent, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { openScreen } from '../../../../tests/openScreen';
import { Refused } from './PublishButtons.examples';

it('tells screen readers that an order was refused, and not that it was published', async () => {
  openScreen(Refused);
  fireEvent.click(await screen.findByRole('button', { name: 'Опубликовать заказ' }));
  await screen.findByRole('heading', { name: /нельзя$/ });
  expect(screen.queryByText('Заказ опубликован', { ignore: '[aria-hidden=true] *' })).toBeNull();
});
