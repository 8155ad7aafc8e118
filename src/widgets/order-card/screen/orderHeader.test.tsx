import { screen, waitFor } from '@testing-library/react';
import { createStore, Provider } from 'jotai';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { OrderDataContextWrapper } from '@entities/order-store';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../../tests/openScreen';
import { ContainerWithHeaderWrapper } from './ContainerWithHeaderWrapper';
import { OrderScreenContextWrapper } from './OrderScreenContextWrapper';

const routeName = SCREENS.ORDER.DETAIL_NO_SHARED_ELEMENT;

function openOrder({ title, orderId = '812' }: { title?: string; orderId?: string }) {
  const store = createStore();
  return openScreen(() => (
    <Provider store={store}>
      <OrderDataContextWrapper routeName={routeName} routeKey="key" routeParams={{ orderId }}>
        <OrderScreenContextWrapper
          routeName={routeName}
          routeParams={{ title }}
          isSharedAnimationComplete={false}
        >
          <ContainerWithHeaderWrapper containerStyle={{}}>{null}</ContainerWithHeaderWrapper>
        </OrderScreenContextWrapper>
      </OrderDataContextWrapper>
    </Provider>
  ));
}
/** The large title, as it is read aloud. */
const shownTitle = () => screen.queryByRole('heading')?.textContent?.replaceAll('\u00A0', ' ');
const isWaiting = () => screen.queryByRole('progressbar') !== null;

it.each([
  ['from a card', { title: 'Смеситель' }, 'Смеситель', 'order'],
  ['by a link', {}, undefined, 'order'],
  [
    'from a card, but there is no such order',
    { title: 'Смеситель', orderId: '999' },
    'Смеситель',
    'Смеситель',
  ],
  ['by a link, but there is no such order', { orderId: '999' }, undefined, 'Ошибка'],
])('opened %s', async (_how, opening, atFirst, later) => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { world } = openOrder(opening);
  expect([shownTitle(), isWaiting()]).toEqual([atFirst, true]);
  expect(screen.getAllByText('Обновляем заказ').length).toBeGreaterThan(0);
  await waitFor(() => expect(isWaiting()).toBe(false));
  const order = world.orders.find(({ id }) => id === '812')!;
  expect(shownTitle()).toBe(later === 'order' ? order.title : later);
});
