import { readFileSync } from 'node:fs';
import type { ExecutionResult } from 'graphql';
import { beforeEach, expect, it } from 'vitest';
import type { SummaryVoverOInput } from '@contract/inputs.generated';
import { answer } from '../answer';
import { keepAnswer, type WizardSession } from '../wizard/sessions';
import { aContext, type Context, makeWorld } from '../world';

const read = (name: string) => readFileSync(`src/pages/summary/api/${name}.graphql`, 'utf8');

type Summary = {
  title: string;
  options: { sessionId: string; orderButtonState: string };
  events: { type: string; orderId?: string }[];
  validationErrors: { slideId: number }[];
  blocks: { type: string; contents: { title: string; answers: { value?: string }[] }[] }[];
};

let context: Context;
beforeEach(() => {
  const world = makeWorld('customer', Date.parse('2027-01-01T12:00+03:00'));
  context = aContext({ world, customer: world.customers[0] });
});

async function ask<Answer>(operation: string, variables: object): Promise<Answer> {
  const result = (await answer(
    { query: read(operation), variables: { ...variables } },
    context,
  )) as ExecutionResult;
  expect(result.errors).toBeUndefined();
  return Object.values(result.data!)[0] as Answer;
}
const summarize = (input: Partial<SummaryVoverOInput>) =>
  ask<Summary>('Summary', { input: { method: 'Start', domain: 'VOVERO', ...input } });
const create = (sessionId: string) =>
  ask<{ order: { _id: string } | null; publishOrderErrors: { type: string }[] }>('CreateOrder', {
    input: { sessionId },
  });

const sessionWith = (id: string) => context.world.wizardSessions.find((each) => each.id === id)!;
const lesnaya = { lat: 55.7795, lon: 37.593 };
function fillIn(session: WizardSession) {
  const fill = (id: number, ...answers: Parameters<typeof keepAnswer>[3]) =>
    keepAnswer(context.world, session, id, answers);
  fill(11, { type: 'AnswerChoice', id: 'leak' });
  fill(12, { type: 'AnswerChoice', id: 'spout' });
  fill(41, { type: 'AnswerYandexGeo', text: 'Москва, Лесная улица, 7', coords: lesnaya });
  fill(51, { type: 'AnswerDate', date: '2027-01-02' });
}

it('sums a questionnaire up, and makes one order of it, however often it is asked', async () => {
  const { options, ...fresh } = await summarize({ serviceId: '22101', searchTerm: 'починить кран' });
  expect(fresh).toMatchObject({
    title: 'Починить кран',
    events: [],
    validationErrors: [{ slideId: 10 }, {}, {}],
  });
  const { sessionId } = options;
  expect(await create(sessionId)).toMatchObject({
    order: null,
    publishOrderErrors: [{ type: 'unspecified' }],
  });

  fillIn(sessionWith(sessionId));
  const filled = await summarize({ method: 'Resume', sessionId });
  expect(filled.options.orderButtonState).toBe('CAN_ORDER_CREATE');
  expect(filled.blocks[0]!.contents.map(({ title, answers }) => [title, answers[0]!.value])).toEqual([
    ['Что случилось со смесителем', 'Течёт кран, из носика'],
    ['Фото или файл', undefined],
    ['Адрес', 'Москва, Лесная улица, 7'],
    ['Когда', 'Завтра, 2 января'],
    ['Пожелания', ''],
  ]);

  const first = await create(sessionId);
  expect(await create(sessionId)).toEqual(first);
  const [order] = context.world.orders;
  expect(order).toMatchObject({ id: first.order!._id, address: 'Лесная улица, 7', isPublished: false });
  context.world.clock.pass(60_000);
  expect(order!.isPublished).toBe(true);
  expect(order!.repliedIds).not.toEqual([]);
});

it('reminds of a draft and of an open order for the same service, until the customer wants a new one', async () => {
  const types = ({ blocks }: Summary) => blocks.map(({ type }) => type);
  const cleaning = await summarize({ serviceId: '31000' });
  expect(types(cleaning)).toContain('AbandonedUserSessionBlock');
  const { sessionId } = cleaning.options;
  expect(types(await summarize({ method: 'Resume', sessionId, forceNew: true }))).toEqual(['Generic']);
  const again = await summarize({ serviceId: '22100' });
  expect(again.events).toEqual([{ type: 'OrderExists', orderId: '812' }]);

  const { options } = await summarize({});
  keepAnswer(context.world, sessionWith(options.sessionId), 11, [
    { type: 'AnswerText', text: 'Спеть песню' },
  ]);
  expect(types(await summarize({}))).not.toContain('AbandonedUserSessionBlock'); // that block is for a different purpose
});

it('brings an order up to its answers, and says so once', async () => {
  const domain = 'VOVERO_ORDER_UPDATE';
  const open = () => summarize({ method: 'Resume', domain, orderId: '812' });
  const before = await open();
  expect(before).toMatchObject({ events: [], validationErrors: [], title: 'Заменить смеситель на кухне' });
  await ask('SaveSummaryTitle', { ...before.options, headline: 'новый кран', orderId: 812 });
  expect(await open()).toMatchObject({ title: 'Новый кран', events: [{ type: 'OrderUpdated' }] });
  expect((await open()).events).toEqual([]);
});

it.each([
  ['Кран, дубль', 'duplicate'],
  ['Кран, запрещено', 'forbidden'],
])('refuses "%s"', async (searchTerm, type) => {
  const { options } = await summarize({ serviceId: '22101', searchTerm });
  expect(await create(options.sessionId)).toMatchObject({ order: null, publishOrderErrors: [{ type }] });
});
