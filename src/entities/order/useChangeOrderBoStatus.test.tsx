import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { changeOrder } from '../../../stand/order/changeOrder';
import { withStand } from '../../../tests/withStand';
import { selectToggleBO } from './order';
import { useOrderByIdWithoutSubscriptions } from './orderQuery';
import { useChangeOrderBoStatus } from './useChangeOrderBoStatus';

it('hides an order at once, unless the server refuses', async () => {
  const { world, wrapper } = withStand();
  const { result } = renderHook(
    () => ({
      order: useOrderByIdWithoutSubscriptions({ orderId: '812' }, { select: selectToggleBO }),
      change: useChangeOrderBoStatus(),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.order.data?.isPublished).toBe(true));
  const publish = (isPublished: boolean) =>
    act(() => result.current.change.mutateAsync({ orderId: '812', isPublished }).catch(String));
  await publish(false);
  await waitFor(() => expect(result.current.order.data?.isPublished).toBe(false));

  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  changeOrder(world, { id: '812', status: 90 });
  expect(await publish(true)).toBe('GqlError: Result is not success');
  expect(result.current.order.data?.isPublished).toBe(false);
  expect(logged.mock.calls.map(([, message]) => message)).toContain('useChangeOrderBoStatusMutation');
});
