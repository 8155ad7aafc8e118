import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { reviewLinkOf } from '../../../stand/order/orders';
import { openScreen } from '../../../tests/openScreen';
import { createOrderApp } from './createOrderApp';

const { EMPTY } = SCREENS.ROOT;
const { REVIEW } = SCREENS.ORDER;

it('opens a review above that of another order, which stays as it was', async () => {
  const { navigation, openNames, world } = openScreen(() => null, { others: createOrderApp });
  const follow = (id: string) => {
    const url = reviewLinkOf(world.orders.find((order) => order.id === id)!)!;
    act(() => navigation.navigate(REVIEW, { url, rating: '1' }));
  };
  const isReady = (text: string) =>
    waitFor(() => {
      const field = screen.getAllByRole('textbox', { name: /специалист/i }).at(-1);
      expect(field).toMatchObject({ readOnly: false, value: text });
      return field!;
    });
  follow('798');
  fireEvent.change(await isReady(''), { target: { value: 'Не приехал' } });
  follow('640');
  await isReady(world.reviews.find(({ orderId }) => orderId === '640')!.text);
  follow('798');
  await isReady('Не приехал');
  expect(openNames()).toEqual([EMPTY, REVIEW]);
});
