import { readFileSync } from 'node:fs';
import type { ExecutionResult } from 'graphql';
import { beforeEach, expect, it } from 'vitest';
import type { SummaryVoverOInput } from '@contract/inputs.generated';
import { NBSP } from '@core/russian';
import { answer } from '../answer';
import { type GivenAnswer, questionId } from '../wizard/questionnaire';
import { type QuestionnaireName, questionnaires } from '../wizard/questionnaires';
import { aSession, keepAnswer, type WizardSession } from '../wizard/sessions';
import { aContext, type Context, makeWorld } from '../world';
import { blocksOf } from './blocks';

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
    ['Когда', `Завтра, 2${NBSP}января`],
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

const chose = (id: string, input?: string) => ({ type: 'AnswerChoice', id, input });
const numbers = (unit: string | undefined, ...values: number[]) =>
  values.map((number, index) => ({ type: 'AnswerNumber', number, index, unit }));
const days = (...dates: string[]) => dates.map((date, index) => ({ type: 'AnswerDate', date, index }));
const hours = (from: string, to: string) => ({ type: 'AnswerTimeRange', from, to });
const lessons = (day: string, ...slots: string[]) => ({ type: 'AnswerSchedule', day, slots });
it.each<[string, QuestionnaireName, string, GivenAnswer[]]>([
  ['54 м²', 'cleaning', 'area', numbers(undefined, 54)],
  ['1 санузел', 'cleaning', 'bathrooms', numbers(undefined, 1)],
  ['Занятие 90 минут', 'tutor', 'length', numbers('minute', 90)],
  ['Занятие 1,5 часа', 'tutor', 'length', numbers('hour', 1.5)],
  ['', 'tutor', 'length', numbers('hour', -1)],
  ['От 1 000 до 1 500 ₽ в час', 'tutor', 'price', numbers(undefined, 1000, 1500)],
  ['До 3 000 ₽', 'lawyer', 'price', numbers(undefined, 0, 3000).slice(1)],
  ['Коробки 10 шт., мебель', 'moving', 'things', [chose('boxes', '10'), chose('furniture')]],
  ['Сегодня, 1 января', 'tap', 'days', days('2027-01-01')],
  ['1–3 января, 5 января', 'tap', 'days', days('2027-01-05', '2027-01-02', '2027-01-01', '2027-01-03')],
  ['7–20 января', 'dog', 'away', days('2027-01-07', '2027-01-20')],
  ['С 7 января', 'dog', 'away', days('2027-01-07')],
  ['Завтра, 2 января', 'moving', 'start', days('2027-01-02')],
  [
    '7 января, с 10:00 до 14:00',
    'moving',
    'start',
    [...days('2027-01-07'), hours('10:00', '12:00'), hours('12:00', '14:00')],
  ],
  [
    'Вт с 16:00 до 20:00, сб',
    'tutor',
    'lessons',
    [lessons('sa'), lessons('tu', '16:00-18:00', '18:00-20:00')],
  ],
])('writes "%s" for an answer in "%s" to "%s"', (text, name, question, answers) => {
  const session = aSession(name, {
    answers: new Map([[questionId(questionnaires[name], question), answers]]),
  });
  const values = blocksOf(context, session)
    .flatMap(({ contents }) => contents as { answers: { value?: string }[] }[])
    .flatMap((content) => content.answers[0]?.value || []);
  expect(values.join().replaceAll(NBSP, ' ')).toBe(text);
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

  const { world } = context;
  const session = sessionWith(before.options.sessionId);
  const photo = { type: 'AnswerFile', url: 'file:///1.jpg', fileName: '1.jpg', fileType: 'Image' } as const;
  keepAnswer(world, session, 61, [photo]);
  expect((await open()).events).toEqual([{ type: 'OrderUpdated' }]);
  const files = [{ uuid: world.sessionFiles[0]!.uuid, ofileId: '1', url: '//stand/files/1/1.jpg' }];
  const input = { sessionId: session.id, domain, files };
  const query = `mutation ($input: WizardSessionFilesUploadInput!) { wizardSessionFilesUpload(input: $input) { __typename } }`;
  await answer({ query, variables: { input } }, context);
  expect(session.answers.get(61)).toMatchObject([{ isUploaded: true }]);
  expect((await open()).events).toEqual([]);
});

it.each([
  ['Кран, дубль', 'duplicate'],
  ['Кран, запрещено', 'forbidden'],
])('refuses "%s"', async (searchTerm, type) => {
  const { options } = await summarize({ serviceId: '22101', searchTerm });
  expect(await create(options.sessionId)).toMatchObject({ order: null, publishOrderErrors: [{ type }] });
});
