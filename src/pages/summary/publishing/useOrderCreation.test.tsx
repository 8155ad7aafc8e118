import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { changeOrder } from '../../../../stand/order/changeOrder';
import { sessionOf } from '../../../../stand/summary/orderOfSession';
import { aContext } from '../../../../stand/world';
import { leaveUnsaved } from '../../../../tests/leaveUnsaved';
import { type StandOptions, withStand } from '../../../../tests/withStand';
import { useEditTitle } from '../edit-title/useEditTitle';
import { calculateOrderCreateStatus } from './publishSteps';
import { useOrderCreation } from './useOrderCreation';

/** A customer on the summary of an unpublished order. */
function atSummary({
  title,
  orderForChosenSpec = false,
  ...options
}: StandOptions & { title?: string; orderForChosenSpec?: boolean } = {}) {
  const { stand, world, queryClient, wrapper } = withStand(options);
  const order = world.orders[0]!;
  const session = sessionOf(aContext({ world, customer: world.customers[0] }), order);
  if (title) session.title = title;
  changeOrder(world, { id: order.id, isPublished: false });
  const tell = { start: vi.fn(), created: vi.fn(), failed: vi.fn() };
  const { result, unmount } = renderHook(
    () =>
      useOrderCreation({
        sessionId: session.id,
        orderForChosenSpec,
        onOrderCreated: tell.created,
        onOrderCreationFailed: tell.failed,
      }),
    { wrapper },
  );
  return {
    stand,
    world,
    queryClient,
    wrapper,
    session,
    order,
    tell,
    unmount,
    press: () => act(() => result.current.createOrder(tell.start)),
    status: () => calculateOrderCreateStatus(result.current.publishing),
    failure: () => result.current.publishing.failure,
    requests: () => stand.received.requests.filter(({ operation }) => operation === 'CreateOrder').length,
  };
}

/** Lets the app's time limit of this many milliseconds pass soon. */
function shorten(limit: number) {
  const { setTimeout: wait } = globalThis;
  vi.spyOn(globalThis, 'setTimeout').mockImplementation((job: () => void, ms?: number) =>
    wait(job, ms === limit ? 50 : ms),
  );
}

it('sends one request, however often it is pressed, and waits until specialists see the order', async () => {
  const { world, order, tell, press, status, requests } = atSummary();
  expect(status()).toBe('idle');
  press();
  press();
  expect(status()).toBe('loading');
  await waitFor(() => expect(tell.created).toHaveBeenCalledExactlyOnceWith(order.id));
  expect(status()).toBe('loading');

  changeOrder(world, { id: order.id, isPublished: true });
  await waitFor(() => expect(status()).toBe('success'));
  press();
  expect([requests(), tell.start.mock.calls.length]).toEqual([1, 1]);
});

it('needs no publication for a chosen specialist', async () => {
  const { press, status } = atSummary({ orderForChosenSpec: true });
  press();
  await waitFor(() => expect(status()).toBe('success'));
});

it('never asks again by itself, nor at a press, when the answer got lost', async () => {
  const { world, tell, press, status, requests } = atSummary({
    faults: [{ operation: 'CreateOrder', kind: 'lostReply' }],
  });
  const before = world.orders.length;
  press();
  await waitFor(() => expect(status()).toBe('error'));
  press();
  expect(status()).toBe('error');
  expect([requests(), world.orders.length]).toEqual([1, before]);
  expect(tell.failed).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ type: 'server_error' }));
});

it('lets nobody wait for ever, and still hands over an order whose answer comes late', async () => {
  shorten(30_000);
  const { order, tell, press, status } = atSummary({
    faults: [{ operation: 'CreateOrder', kind: 'slow', ms: 500 }],
  });
  press();
  await waitFor(() => expect(status()).toBe('error'));
  expect(tell.created).not.toHaveBeenCalled();
  await waitFor(() => expect(tell.created).toHaveBeenCalledExactlyOnceWith(order.id));
  expect([status(), tell.failed.mock.calls.length]).toEqual(['error', 1]);
});

it("shows the server's reason for a refusal", async () => {
  const { tell, press, failure } = atSummary({ title: 'Запрещено' });
  press();
  await waitFor(() => expect(failure()).toMatchObject({ type: 'forbidden', text: expect.any(String) }));
  expect(tell.failed).toHaveBeenCalledExactlyOnceWith({
    type: 'forbidden',
    error_message: failure()?.header,
  });
});

it('counts an answer with neither an order nor a reason as a failure', async () => {
  const { press, failure } = atSummary();
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json({ data: { createOrderVoverO: null } })));
  press();
  await waitFor(() => expect(failure()?.type).toBe('server_error'));
});

it.each([
  ['after', ['press', 'unmount']],
  ['before', ['unmount', 'press']], // a pulled curtain triggers a press when it has risen
] as const)('hands the order over when its summary is left right %s the press', async (_when, steps) => {
  const { order, tell, ...customer } = atSummary();
  steps.forEach((step) => customer[step]());
  await waitFor(() => expect(tell.created).toHaveBeenCalledExactlyOnceWith(order.id));
});

it.each([
  { kind: 'slow', title: 'Починить душ' },
  { kind: 'hang', title: 'Заменить смеситель на кухне' }, // nobody can wait for that one
] as const)('publishes an order while a $kind request saves its title', async ({ kind, title }) => {
  if (kind === 'hang') shorten(5000);
  const { stand, session, tell, press, wrapper } = atSummary();
  const { result } = renderHook(() => useEditTitle({ title: session.title, sessionId: session.id }), {
    wrapper,
  });
  stand.fault({ operation: 'SaveSummaryTitle', kind, ms: 300 });
  await act(() => result.current.onSaveTitle('Починить душ'));
  const published = new Promise((done) => {
    tell.created.mockImplementation(() => done(session.title));
  });
  press();
  expect(await published).toBe(title);
});

it('publishes the last answers of a questionnaire that could not save them when it closed', async () => {
  const { session, press, tell, ...server } = atSummary();
  const id = await leaveUnsaved(server, session, 'Код 12');
  const published = new Promise((done) => {
    tell.created.mockImplementation(() => done(session.answers.get(id)));
  });
  const answers = [{ text: 'Код 12' }];
  expect(session.answers.get(id)).not.toMatchObject(answers);
  press();
  expect(await published).toMatchObject(answers);
});
