import { readFileSync } from 'node:fs';
import type { ExecutionResult } from 'graphql';
import { expect, it } from 'vitest';
import { answer, type Operation } from '../answer';
import { aCustomer, type Customer } from '../client/customers';
import { aContext, makeWorld, type World, type WorldName } from '../world';

const mainBlocks = readFileSync('src/pages/main-page/api/MainBlocks.graphql', 'utf8').replace(
  /query MainVoverOOrders[^]*?(?=fragment)/,
  '',
);

type Card = { title: string; sessionId?: string; order?: { _id: string; status: string } };
type Block = { kind: string; orders?: { edges: { node: Card }[] } };

async function ask<Data>(world: World, operation: Operation, customer = world.customers[0]): Promise<Data> {
  const { data, errors } = (await answer(operation, aContext({ world, customer }))) as ExecutionResult;
  expect(errors).toBeUndefined();
  return data as Data;
}

async function open(world: World, geoCityId = 'msk') {
  const {
    mainVoverO: { blocks },
  } = await ask<{ mainVoverO: { blocks: Block[] } }>(world, { query: mainBlocks, variables: { geoCityId } });
  return {
    kinds: blocks.map(({ kind }) => kind).join(' '),
    cards: blocks.flatMap(({ orders }) => orders?.edges ?? []).map(({ node }) => node),
  };
}

it.each<[WorldName, string, number]>([
  ['beginner', 'WELCOME HORIZONTAL SERVICES TILES', 0],
  ['draft', 'ORDERS HORIZONTAL SERVICES TILES', 1],
  ['customer', 'ORDERS HORIZONTAL HORIZONTAL SERVICES TILES', 4],
  ['regular', 'ORDERS WHATS_NEW BACK_TO_ZOZ HORIZONTAL HORIZONTAL SERVICES TILES', 10],
])('shows the %s what fits them', async (name, kinds, count) => {
  const screen = await open(makeWorld(name));
  expect(screen).toMatchObject({ kinds, cards: { length: count } });
});

it('offers no services where nobody works', async () => {
  expect(await open(makeWorld('beginner'), 'nowhere')).toEqual({ kinds: 'WELCOME TILES', cards: [] });
});

it('remembers what is in the archive, for its customer only', async () => {
  const world = makeWorld('regular');
  const change = async (action: string, id: string, customer?: Customer) => {
    const query = `mutation { answer: ${action}(input: { orderIds: [${id}] }) { success } }`;
    return (await ask<{ answer: { success: boolean } }>(world, { query }, customer)).answer.success;
  };
  const ids = async () => (await open(world)).cards.map(({ order }) => order?._id);
  expect(await change('addOrderToArchive', '800', aCustomer({ id: '43' }))).toBe(false);
  expect(await change('addOrderToArchive', '795')).toBe(false); // a specialist is working on it
  expect(await change('addOrderToArchive', '800')).toBe(true);
  expect(await ids()).not.toContain('800');
  expect(await change('removeOrderFromArchive', '800')).toBe(true);
  expect(await ids()).toContain('800');
});
