import { expect, it } from 'vitest';
import { answer } from '../answer';
import { times } from '../dates';
import { aContext, makeWorld } from '../world';
import { actOnOrder, publishOrder } from './actOnOrder';

const aWorld = () => makeWorld('customer', Date.parse('2026-03-14T12:00:00Z'));

it('brings looks, questions, prices and a refusal within two minutes, the same in every world', () => {
  const live = () => {
    const world = aWorld();
    const told: unknown[] = [];
    world.events.on('push', (event, payload) => told.push([world.clock.now(), event, payload]));
    const order = publishOrder(world, { title: 'Собрать шкаф', serviceId: '22300' });
    world.clock.pass(2 * times.minute);
    return { order, told, world };
  };
  const { order, told, world } = live();
  expect(order.invitations.filter(({ viewedAt }) => viewedAt)).toHaveLength(12);
  expect(order).toMatchObject({ repliedIds: { length: 4 }, refusedIds: { length: 1 } });
  expect(world.chats.filter(({ relValue }) => relValue === order.id)).toHaveLength(4);
  expect(
    world.specialists.filter(({ id, isBanned }) => isBanned && order.repliedIds.includes(id)),
  ).toHaveLength(1);
  expect(live().told).toEqual(told);
});

it('reaches nobody but the specialist to whom it is addressed', () => {
  const world = aWorld();
  const order = publishOrder(world, { isPublished: false, chosenIds: ['1003'] });
  world.clock.pass(2 * times.minute);
  expect(order).toMatchObject({ wasPublished: false, invitations: { length: 1 }, repliedIds: ['1003'] });

  actOnOrder(world, { id: order.id, isPublished: true, suitableCount: 3 });
  world.clock.pass(2 * times.minute);
  expect(order.invitations).toHaveLength(4);
});

it('carries an order through its whole life in three minutes', () => {
  const world = aWorld();
  const order = publishOrder(world, { title: 'Собрать шкаф', serviceId: '22300', runsItself: true });
  const statuses = new Set<number>();
  for (let second = 0; second < 180; second++) {
    world.clock.pass(times.second);
    statuses.add(order.status);
  }
  expect([...statuses]).toEqual([10, 20, 30, 40, 60]);
  expect(world.reviews.filter(({ orderId }) => orderId === order.id)).toMatchObject([
    { profileId: order.appointedId },
  ]);
});

it('finds on the map what an order tells only in words', async () => {
  const world = makeWorld('chosen');
  const places = world.orders
    .filter(({ coordinates }) => !coordinates)
    .map(async ({ address }) => {
      const query = `{ geoCodeOne(address: "${address}") { lat lon } }`;
      const { data } = (await answer({ query }, aContext({ world }))) as { data: { geoCodeOne: unknown } };
      return data.geoCodeOne;
    });
  expect(await Promise.all(places)).toEqual([{ lat: expect.any(Number), lon: expect.any(Number) }, null]);
});

const orders = `orders(id: ["812"]) {
  status authReviewLink
  orderManagementCenter { actions { type ... on OrderManagementCenterBoostAction { enabled disableDuration } } }
}`;
const chats = 'messengerChats(relType: ORDER, relValue: "812") { _id msngrEnrich { actions { _id url } } }';
type Answer = {
  orders: [
    { status: string; authReviewLink: string | null; orderManagementCenter: { actions: object[] } | null },
  ];
  messengerChats: { _id: string; msngrEnrich: { actions: { _id: string; url: string | null }[] } }[];
};

function aCustomerAt(world = aWorld()) {
  const ask = async (query: string) => {
    const result = await answer({ query }, aContext({ world, customer: world.customers[0] }));
    if ('errors' in result) throw new Error(String(result.errors));
    return (result as unknown as { data: Answer }).data;
  };
  const act = (action: string, profileId: string) =>
    ask(
      `mutation { callChatAction(input: { chatId: "812${profileId}", action: "${action}" }) { chat { _id } } }`,
    );
  return { act, ask, world };
}

it('offers in each chat what can be done now, from the choice to the review', async () => {
  const { act, ask, world } = aCustomerAt();
  const read = async () => {
    const {
      messengerChats,
      orders: [order],
    } = await ask(`{ ${orders} ${chats} }`);
    const offered = messengerChats.map(({ msngrEnrich }) => msngrEnrich.actions.map(({ _id }) => _id).join());
    return { status: order.status, offered: offered.slice(0, 2), link: order.authReviewLink };
  };
  const choose = 'msngr_cl_p_nazn';
  const open = { status: '10', offered: [choose, choose], link: null };
  expect(await read()).toEqual(open);
  await act(choose, '1001');
  expect(await read()).toMatchObject({ status: '20', offered: ['msngr_p_snyat', ''] });
  await expect(act(choose, '1002')).rejects.toThrow('offers no');
  await act('msngr_p_snyat', '1001');
  expect(await read()).toEqual(open);

  await act(choose, '1002');
  const { link } = await read();
  expect(link).toContain('/profile/1002/reviews/add/?o=812&hsh=');
  world.clock.pass(6 * times.minute);
  expect(await read()).toEqual({ status: '40', offered: ['', 'msngr_cl_review'], link });
  const texts = (profileId: string) =>
    world.chats.find(({ id }) => id === `812${profileId}`)!.messages.length;
  expect([texts('1001'), texts('1002')]).toEqual([3, 3]); // one expresses regret, the other says thank you and goodbye
});

it('tells how long an order still stands out', async () => {
  const { ask, world } = aCustomerAt();
  const boost = async () => {
    const [order] = (await ask(`{ ${orders} }`)).orders;
    return order.orderManagementCenter!.actions[0];
  };
  const press = 'mutation { actualizeOrder(orderId: 812, buttonValue: "DEFAULT") { success } }';
  await ask(press);
  world.clock.pass(30 * times.minute);
  expect(await boost()).toEqual({ type: 'BOOST_ORDER', enabled: false, disableDuration: 3600 });
  world.clock.pass(60 * times.minute);
  expect(await boost()).toEqual({ type: 'BOOST_ORDER', enabled: true, disableDuration: 0 });
  actOnOrder(world, { id: '812', boostTime: null, boostedAt: world.clock.now() });
  world.clock.pass(25 * times.hour);
  expect(await boost()).toEqual({ type: 'BOOST_ORDER', enabled: false, disableDuration: 0 });
  actOnOrder(world, { id: '812', boostTime: 12_000 });
  expect(await boost()).toEqual({ type: 'BOOST_ORDER', enabled: true, disableDuration: 0 });
  expect(await ask(press)).toEqual({ actualizeOrder: { success: true } });
});

it('counts the same views on the card of an order and on its screen', async () => {
  const world = makeWorld('chosen');
  const query = `{ orders(id: [${world.orders.map(({ id }) => id).join()}]) { viewsInBackoffice machineryItems { status } } }`;
  const { data } = (await answer({ query }, aContext({ world, customer: world.customers[0] }))) as {
    data: { orders: { viewsInBackoffice: number; machineryItems: { status: string }[] }[] };
  };
  const views = data.orders.map((order) => order.viewsInBackoffice);
  expect(views.some((count) => count > 1)).toBe(true);
  expect(
    data.orders.map(
      ({ machineryItems }) => machineryItems.filter(({ status }) => status === 'viewed').length,
    ),
  ).toEqual(views);
});
