import { readFileSync } from 'node:fs';
import type { ExecutionResult } from 'graphql';
import { beforeEach, expect, it } from 'vitest';
import type { QuestionAnswersInput, wizardRunInput } from '@contract/inputs.generated';
import { answer } from '../answer';
import { aCustomer } from '../client/customers';
import { aContext, makeWorld, type World } from '../world';
import { findInList } from './lists';
import type { GivenAnswer } from './questionnaire';
import { findQuestionnaire, type QuestionnaireName, questionnaires } from './questionnaires';
import { chooseQuestionnaire } from './sessions';

/** The app's own request, with every field of every type of question. */
const query = readFileSync('src/features/wizard/api/WizardRun.graphql', 'utf8');

type Question = {
  id: number;
  type: string;
  arity?: string;
  checks: { type: string; args?: string[] }[];
  variants?: { id: string; view: { isFreeEntry: boolean } }[];
  datasource?: string;
  view?: { layout?: string; isAdditional?: boolean };
};
type Reply = {
  sessionId: string;
  events: { type: string; geoCity?: { id: string } }[];
  errors: { questionId: number | null; message: string }[];
  result: {
    type: string;
    node: { id: number; layout: string; methods: { label: string }[]; questions: Question[] };
    answers: QuestionAnswersInput[];
  };
};

let world: World;
beforeEach(() => {
  world = makeWorld('beginner');
});

async function run(input: Partial<wizardRunInput> & Pick<wizardRunInput, 'method'>): Promise<Reply> {
  const context = aContext({ world, customer: world.customers[0] });
  const result = await answer({ query, variables: { input: { sessionId: '', ...input } } }, context);
  const { data, errors } = result as ExecutionResult;
  expect(errors).toBeUndefined();
  return data!.wizardRun as Reply;
}
const open = (name: string) => {
  chooseQuestionnaire(world, name);
  return run({ method: 'Resume', parameters: { nodeId: 10, domain: 'UK' } });
};

const chose = (questionId: number, ...ids: string[]) => ({
  questionId,
  answers: ids.map((id) => ({ type: 'AnswerChoice', id })),
});
const lesnaya = { lat: 55.75484, lon: 37.61959 };

/** The answer of a customer who always chooses the option at this position. */
function anAnswer({ type, arity, checks, variants, datasource }: Question, place: number): GivenAnswer[] {
  const isRight = (text: string) =>
    checks.every(({ args = [] }) => args.every((pattern) => new RegExp(pattern).test(text)));
  switch (type) {
    case 'Info':
      return [];
    case 'Text':
      return [{ type: 'AnswerText', text: ['Капает уже второй день', '24к1985'].find(isRight) }];
    case 'Choice': {
      if (datasource) return [{ type: 'AnswerChoice', id: '15' }];
      const { id, view } = variants![place % variants!.length]!;
      return [{ type: 'AnswerChoice', id, ...(view.isFreeEntry ? { input: 'Ещё кое-что' } : {}) }];
    }
    case 'Number':
      return [10, ...(arity === 'Pair' ? [20] : [])].map((number, index) => ({
        type: 'AnswerNumber',
        number,
        index,
      }));
    case 'YandexGeo':
      return [{ type: 'AnswerYandexGeo', text: 'Москва, Лесная улица, 7', coords: lesnaya }];
    case 'File':
      return [{ type: 'AnswerFile', url: 'file:///1.jpg', fileName: '1.jpg', fileType: 'Image' }];
    default:
      return [{ type: 'AnswerDate' }];
  }
}

it('leads every questionnaire to its end, and asks each question of it on some way', async () => {
  const seen = { kinds: new Set<string>(), checks: new Set<string>(), layouts: new Set<string>() };
  const withoutOwnQuestions = '40101';
  for (const name of [...Object.keys(questionnaires), withoutOwnQuestions]) {
    const all = findQuestionnaire(name)!.slides.flatMap(({ questions }) => Object.keys(questions));
    const asked = new Set<number>();
    for (let place = 0; asked.size < all.length; place++) {
      expect(place, `${name} never asks all of its questions`).toBeLessThan(5);
      let reply = await open(name);
      while (reply.result.type === 'Show') {
        const { sessionId } = reply;
        const { id: nodeId, layout } = reply.result.node;
        const given = ({ result }: Reply) =>
          result.node.questions
            .map((question) => ({ questionId: question.id, answers: anAnswer(question, place) }))
            .filter(({ answers }) => answers.length > 0);
        // An answer may add a question.
        const before = await run({ method: 'Presubmit', sessionId, nodeId, answers: given(reply) });
        for (const { id, type, arity = '', view, checks } of before.result.node.questions) {
          asked.add(id);
          seen.kinds.add([type, arity, view?.layout].filter(Boolean).join(' '));
          for (const check of checks) seen.checks.add(check.type);
        }
        seen.layouts.add(layout);
        reply = await run({ method: 'Submit', sessionId, nodeId, answers: given(before) });
        expect(reply.result.node?.id ?? Infinity, `${name} after ${nodeId}`).toBeGreaterThan(nodeId);
      }
      expect(reply).toMatchObject({ result: { type: 'End' }, events: [{ type: 'ShowSummaryVoverO' }] });
    }
  }
  expect([...seen.layouts].toSorted()).toEqual(['Default', 'GeoTags', 'YandexGeo']);
  expect([...seen.checks]).toEqual(expect.arrayContaining(['Required', 'RequiredFreeInput', 'Regexp']));
  expect([...seen.kinds].toSorted()).toEqual([
    'Choice Multi',
    'Choice Single',
    'Date Multi ChoiceWithCalendar',
    'Date Pair',
    'DateTime Single',
    'File',
    'Info',
    'Number Pair',
    'Number Single',
    'Schedule',
    'Text',
    'YandexGeo',
  ]);
});

it('keeps what was answered, at the slide that is asked for, and counts a repeated step once', async () => {
  const { sessionId } = await open('tap');
  const answers = [chose(11, 'leak'), chose(12, 'spout')];
  for (const _time of ['once', 'again'])
    expect((await run({ method: 'Submit', sessionId, nodeId: 10, answers })).result.node.id).toBe(30);
  for (const _time of ['once', 'again'])
    expect(await run({ method: 'Return', sessionId, nodeId: 30 })).toMatchObject({
      result: { node: { id: 10 }, answers },
    });
  await run({ method: 'CloseEditSlide', sessionId, nodeId: 10 });
  expect(await open('tap')).toMatchObject({ sessionId, result: { node: { id: 10 }, answers } });
  chooseQuestionnaire(world, 'tap', 4);
  const there = await run({ method: 'Resume', parameters: { nodeId: 10, domain: 'UK' } });
  expect(there).toMatchObject({ sessionId, result: { node: { id: 40, layout: 'YandexGeo' } } });
});

it('ends after a correction from a summary, unless a later question needs an answer', async () => {
  const { sessionId } = await open('lawyer');
  const story = { questionId: 22, answers: [{ type: 'AnswerText', text: 'Сосед залил мою квартиру' }] };
  const day = { questionId: 61, answers: [{ type: 'AnswerDate' }] };
  const correct = (nodeId: number, ...answers: QuestionAnswersInput[]) =>
    run({ method: 'Resume', sessionId, parameters: { nodeId, domain: 'VOVERO' }, answers });
  const next = ({ result }: Reply) => result.node.methods.at(-1)!.label;
  const submit = (nodeId: number, ...answers: QuestionAnswersInput[]) =>
    run({ method: 'Submit', sessionId, nodeId, answers });

  expect(next(await correct(10, chose(11, 'home'), story, chose(41, 'phone')))).toBe('Дальше');
  expect((await submit(10, chose(11, 'home'))).result.node.id).toBe(20);
  expect(next(await correct(40, day))).toBe('Готово');
  expect((await submit(40, chose(41, 'chat'))).result.type).toBe('End');

  await correct(40);
  const place = await submit(40, chose(41, 'office'));
  expect([place.result.node.id, next(place)]).toEqual([50, 'Готово']);
  expect((await submit(50, chose(51, '15'))).result.type).toBe('End');
});

const text = (questionId: number, value: string) => ({
  questionId,
  answers: [{ type: 'AnswerText', text: value }],
});
const numbers = (questionId: number, ...values: number[]) => ({
  questionId,
  answers: values.map((number, index) => ({ type: 'AnswerNumber', number, index })),
});

it.each<[QuestionnaireName, number, QuestionAnswersInput[], [questionId: number | null, message: RegExp][]]>([
  ['tap', 10, [], [[11, /^Выберите/]]],
  ['electricity', 10, [chose(11, 'other')], [[11, /^Напишите, что именно/]]],
  ['electricity', 50, [text(51, 'под ковриком')], [[51, /только цифры/]]],
  ['cleaning', 20, [numbers(21, 3)], [[21, /меньше самой маленькой/]]],
  ['moving', 80, [numbers(81, 9000, 500)], [[81, /больше первой/]]],
  ['lawyer', 20, [text(22, 'Помогите')], [[22, /подробнее/]]],
  ['moving', 50, [chose(11, 'piano'), chose(51, 'nobody')], [[null, /^Пианино/]]],
])('refuses in "%s" slide %i with %j', async (name, nodeId, answers, errors) => {
  const { sessionId } = await open(name);
  const reply = await run({ method: 'Submit', sessionId, nodeId, answers });
  expect(reply.result.type).toBe('Fail');
  expect(reply.errors.map(({ questionId }) => questionId)).toEqual(errors.map(([id]) => id));
  for (const [index, [, message]] of errors.entries()) expect(reply.errors[index]!.message).toMatch(message);
});

it('offers the city of an address that lies in another one, until the customer is there', async () => {
  const { sessionId } = await open('moving');
  const answers = [
    { questionId: 21, answers: [{ type: 'AnswerYandexGeo', coords: { lat: 55.89, lon: 37.44 } }] },
  ];
  const pick = async () => (await run({ method: 'Presubmit', sessionId, nodeId: 20, answers })).events;
  expect(await pick()).toMatchObject([{ type: 'ChangeGeoCity', geoCity: { id: 'hmk' } }]);
  world.customers[0]!.cityId = 'hmk';
  expect(await pick()).toEqual([]);
});

it('lists a file of an answer once, as long as it is there', async () => {
  const { sessionId } = await open('tap');
  const attach = (...urls: string[]) => {
    const answers = urls.map((url) => ({ type: 'AnswerFile', url, fileName: 'a.jpg', fileType: 'Image' }));
    return run({ method: 'Presubmit', sessionId, nodeId: 30, answers: [{ questionId: 31, answers }] });
  };
  const listed = () => world.sessionFiles.map(({ url }) => url);
  await attach('file:///a', 'file:///b');
  await attach('file:///a', 'file:///b');
  expect(listed()).toEqual(['file:///a', 'file:///b']);
  await attach('file:///b');
  expect(listed()).toEqual(['file:///b']);
});

it('keeps drafts of what was begun, for whoever began it, until they are thrown away', async () => {
  const ask = async <Result>(operation: string, customer = world.customers[0]): Promise<Result> =>
    (await answer({ query: operation }, aContext({ world, customer }))) as Result;
  const drafts =
    '{ abandonedUserWizardSessions(maxCountBlocks: 10) { subBlocks { title sessionId pserviceId } } }';
  const { sessionId } = await open('dog');
  await run({ method: 'Presubmit', sessionId, nodeId: 10, answers: [text(11, 'Буся')] });
  await open('tap');
  const draft = { title: 'Присмотреть за собакой', sessionId, pserviceId: '81101' };
  expect(await ask(drafts)).toEqual({ data: { abandonedUserWizardSessions: { subBlocks: [draft] } } });
  const hide = `mutation { setSessionHideForMobileAppBlocks(input: { sessionId: "${sessionId}" }) { success } }`;
  expect(await ask(hide, aCustomer({ id: '43' }))).toMatchObject({
    errors: [{ message: 'sessionNotFound' }],
  });
  await ask(hide);
  expect(await ask(drafts)).toEqual({ data: { abandonedUserWizardSessions: { subBlocks: [] } } });
});

it('searches lists without what is chosen, and offers stations near it', () => {
  const [customer] = world.customers;
  const labels = (list: string, typed: string, ...chosen: string[]) =>
    findInList(
      list,
      typed,
      chosen.map((id) => ({ type: 'AnswerChoice', id })),
      {
        lists: questionnaires.tutor.lists,
        customer,
      },
    ).map(({ label }) => label);
  expect(labels('topics', 'про', 'Проценты')).toEqual(['Производная']);
  expect(labels('geo/suggest', 'соко')).toEqual(['Соколиная Гора', 'Сокольники', 'Сокол']);
  expect(labels('geo/suggest', 'сокол')).toEqual(['Сокол', 'Соколиная Гора', 'Сокольники']);
  expect(labels('geo/tags', '', '16').slice(0, 2)).toEqual(['Красносельская', 'Электрозаводская']);
});
