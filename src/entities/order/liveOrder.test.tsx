import { act, render, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { ThemeProvider } from '@libs/uikit-rn';
import { changeOrder } from '../../../stand/order/changeOrder';
import { withStand } from '../../../tests/withStand';
import { selectOrder } from './order';
import { orderAnalyticsFetcher } from './orderAnalytics';
import { getIconForSimpleStatus } from './SimpleStatusIcon';
import { useOrderById } from './useOrderById';

const everything = { withMachinery: true, withOrderStatus: true, withOrderManagementCenter: true };

function openOrder(orderId = '812') {
  const { stand, ...others } = withStand();
  const { result } = renderHook(() => useOrderById({ orderId }, { subscriptions: everything }), others);
  return {
    ...others,
    stand,
    result,
    order: () => selectOrder(result.current.data),
    requests: () => stand.received.requests.filter(({ operation }) => operation === 'OrderById').length,
  };
}

it('follows the server with one request, and with another one after a cut', async () => {
  const { stand, world, order, requests } = openOrder();
  await waitFor(() => expect(order()?.status).toBe('10'));
  await expect.poll(() => stand.received.subscriptions).toHaveLength(3);
  expect(order()?.managementCenterTime).toBeGreaterThan(0);

  await act(async () => void changeOrder(world, { id: '812', appointedId: '1002' }));
  await waitFor(() => expect(order()?.appointedPrep?.profile?._id).toBe('1002'));
  expect([order()?.status, order()?.orderManagementCenter, requests()]).toEqual(['20', null, 1]);

  await act(async () => {
    changeOrder(world, { id: '812', title: 'Заменить кран' }); // the server doesn't announce this change
    stand.cut();
  });
  await waitFor(() => expect(order()?.orderTitle).toBe('Заменить кран'));
  expect(requests()).toBe(2);
});

it('is at the truth after 1,000 changes and 20 cuts', async () => {
  const { stand, world, order, requests } = openOrder();
  await waitFor(() => expect(order()).toBeDefined());
  const [truth] = world.orders;
  for (let cut = 1; cut <= 20; cut += 1) {
    await act(async () => {
      for (let change = 0; change < 50; change += 1) {
        const isPublished = !truth!.isPublished;
        const invitations = truth!.invitations.slice(isPublished ? 0 : 1);
        changeOrder(world, { id: '812', isPublished, invitations, status: truth!.status === 10 ? 15 : 10 });
        if (change === 25) stand.cut();
        if (change % 10 === 0) await Promise.resolve();
      }
    });
    await waitFor(() =>
      expect({
        status: order()?.status,
        isPublished: order()?.processingDescriptionBlock?.toggleBO?.isPublished,
        invited: order()?.machineryItems.map(({ profile }) => profile._id),
      }).toEqual({
        status: `${truth!.status}`,
        isPublished: truth!.isPublished,
        invited: truth!.invitations.map(({ profileId }) => profileId),
      }),
    );
  }
  expect(requests()).toBe(21);
});

it('logs a failure of the server, and not that of the network', async () => {
  const logged = vi.spyOn(logger, 'error').mockReturnValue();
  const { stand, result } = openOrder();
  for (const kind of ['lostReply', 'status'] as const) {
    stand.fault({ operation: 'OrderById', kind, status: 500 });
    await act(() => result.current.refetch());
  }
  const entries = logged.mock.calls.filter(([, message]) => message === 'useOrderByIdQuery');
  expect(entries.map(([{ error, velto }]) => [String(error), velto])).toEqual([
    ['GqlHttpError: HTTP status 500', { order: { id: '812' } }],
  ]);
});

it('gives an event the fields of its order, from the cache if it is there', async () => {
  const { queryClient, order, requests } = openOrder('640');
  await waitFor(() => expect(order()).toBeDefined());
  const fieldsOf = (id: string) => orderAnalyticsFetcher(id)({ queryClient });
  expect(await fieldsOf('640')).toEqual({
    order_id: '640',
    seamless_gity_id: 'msk',
    seamless_start_pservice_id: '31000',
    seamless_z_id: order()?.initialPservice?.project?._id,
  });
  expect([await fieldsOf(''), requests()]).toEqual([{}, 1]);
  expect([await fieldsOf('of somebody else'), requests()]).toEqual([{}, 2]);
  await expect(orderAnalyticsFetcher('640')({})).rejects.toThrow('No fetcher context');
});

it.each([
  [{ status: 'orderFinished', profile: { avatar: 'a.jpg' } }, 'a.jpg'],
  [{ status: 'orderFinished', profile: { avatar: 'a.jpg', isBanned: true } }, undefined],
  [{ status: 'orderHidden', isChosenScenario: true, chosen: { avatar: 'b.jpg' } }, 'b.jpg'],
  [{ status: 'orderHidden', chosen: { avatar: 'b.jpg' } }, undefined],
] as const)('beside the status of %j stands the face %s', (facts, face) => {
  const { container } = render(getIconForSimpleStatus(facts), { wrapper: ThemeProvider });
  expect(container.querySelector('img')?.getAttribute('src') ?? undefined).toBe(face);
});
