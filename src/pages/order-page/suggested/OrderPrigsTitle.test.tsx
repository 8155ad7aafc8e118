import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import * as order from '@entities/order';
import { OrderPrigsTitle } from './OrderPrigsTitle';

it('tells of each title that is seen, and not again when the menu has only pushed it out of sight', () => {
  const drawn = vi.spyOn(order, 'OrderPrigsAndListingTitle').mockReturnValue(<span />);
  const onChangeWhileShown = vi.fn();
  const titleOf = (title: string) => (
    <OrderPrigsTitle
      title={title}
      titleWithDots={false}
      statusDescription=""
      counterValue={0}
      withVisibleCounter={false}
      onChangeWhileShown={onChangeWhileShown}
    />
  );
  const move = (isInSight: boolean) =>
    act(() => drawn.mock.lastCall![0][isInSight ? 'onVisible' : 'onHidden']!());
  const { rerender } = render(titleOf('Работаем над заказом'));
  expect(onChangeWhileShown).not.toHaveBeenCalled();
  move(true);
  move(false);
  move(true);
  rerender(titleOf('Подходящие специалисты'));
  expect(onChangeWhileShown.mock.calls).toEqual([['Работаем над заказом'], ['Подходящие специалисты']]);
});
