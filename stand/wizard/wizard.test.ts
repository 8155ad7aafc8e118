import { readFileSync } from 'node:fs';
import type { ExecutionResult } from 'graphql';
import { beforeEach, expect, it } from 'vitest';
import type { QuestionAnswersInput, wizardRunInput } from '@contract/inputs.generated';
import { answer } from '../answer';
import { aContext, makeWorld, type World } from '../world';
import type { GivenAnswer } from './questionnaire';
import { type QuestionnaireName, questionnaires } from './questionnaires';
import { chooseQuestionnaire } from './sessions';

/** What the app asks for: every field of every kind of question. */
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
    node: { id: number; layout: string; methods: { type: string }[]; questions: Question[] };
    answers: QuestionAnswersInput[];
  };
};

let world: World;
beforeEach(() => {
  world = makeWorld();
});

async function run(input: Partial<wizardRunInput> & Pick<wizardRunInput, 'method'>): Promise<Reply> {
  const context = aContext({ world, customer: world.customers[0] });
  const result = await answer({ query, variables: { input: { sessionId: '', ...input } } }, context);
  const { data, errors } = result as ExecutionResult;
  expect(errors).toBeUndefined();
  return data!.wizardRun as Reply;
}
const open = (name: QuestionnaireName) => {
  chooseQuestionnaire(world, name);
  return run({ method: 'Resume', parameters: { nodeId: 10, domain: 'UK' } });
};

const chose = (questionId: number, ...ids: string[]) => ({
  questionId,
  answers: ids.map((id) => ({ type: 'AnswerChoice', id })),
});
const lesnaya = { lat: 55.75484, lon: 37.61959 };

/** What a customer could answer who always takes the option at this place. */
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
  for (const name of Object.keys(questionnaires) as QuestionnaireName[]) {
    const all = questionnaires[name].slides.flatMap(({ questions }) => Object.keys(questions));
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
