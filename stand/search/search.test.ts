import { readFileSync } from 'node:fs';
import type { ExecutionResult } from 'graphql';
import { expect, it } from 'vitest';
import { answer } from '../answer';
import { aContext, makeWorld } from '../world';

const world = makeWorld('beginner');
type Found = { hits: { text: string; highlighted: string }[] };

const api = 'src/widgets/tolm/api';
async function ask<Data>(name: string, variables: object): Promise<Data> {
  const query = readFileSync(`${api}/${name}.graphql`, 'utf8');
  const result = await answer({ query, variables: { ...variables } }, aContext({ world }));
  const { data, errors } = result as ExecutionResult;
  expect(errors).toBeUndefined();
  return data as Data;
}

const suggest = async (query: string, condition: object = {}) => {
  const variables = {
    query,
    mode: 'suggest',
    size: 20,
    conditions: { kind: 'service', score: 1, ...condition },
  };
  return (await ask<{ tolm2: Found }>('Tolm', variables)).tolm2;
};
const best = async (query: string) => {
  const variables = { query, mode: 'multisearch', size: 1, city: ['msk'] };
  const found = await ask<Record<string, Found>>('TolmFullSuggests', variables);
  return { service: found.services!.hits[0]?.text, profile: found.profiles!.hits[0]?.text };
};

it.each([
  ['убор', '[Убор]ка квартиры'],
  ['генеральную уборку', '[Генеральн]ая [уборк]а'],
  ['репетитора', 'Математика'],
  ['сантехник', 'Устранение протечки'],
  ['починить кран', 'Замена смесителя'],
  ['повесить полку', 'Навес полок и картин'],
  ['ve;crjq', '[Мужской] маникюр'],
  ['не работает душ', 'Установка [душ]евой кабины'],
  ['зонтик', undefined],
])('suggests for "%s"', async (typed, expected) => {
  expect((await suggest(typed)).hits[0]?.highlighted).toBe(expected);
});

it('finds specialists by their names, in the areas that are asked for', async () => {
  const find = async (typed: string, condition: object) =>
    (await suggest(typed, { kind: 'profile', ...condition })).hits.map(({ text }) => text);
  expect(await find('ким мар', { project: ['mstr'] })).toEqual(['Марина Ким']);
  expect(await find('ким мар', { project: ['krst'] })).toEqual([]);
  expect(await find('', {})).toEqual([]);
});

it.each([
  ['починить кран', { service: 'Замена смесителя' }],
  ['убор', {}],
  ['Марина Ким', { profile: 'Марина Ким' }],
])('takes "%s", when it is finished, for %o', async (typed, expected) => {
  expect(await best(typed)).toEqual(expected);
});

it.each([
  ['Уборка', true, null],
  ['Няня', false, 'BABY_SITTERS'],
  ['Няня на праздник', true, null],
  ['Заменить счётчик', false, 'SPECIAL_SETUP_COUNTER_LICENCE'],
  ['Отремонтировать счётчик', false, 'SPECIAL_REPAIR_COUNTER_LICENCE'],
  ['Помогите '.repeat(20), false, 'TEXT_TOO_LONG'],
  ['Неизвестная услуга', false, null],
])('says of "%s" whether it may be ordered', async (term, success, errorCode) => {
  expect(await ask('TolmSubmitValidation', { term })).toMatchObject({
    tolmSubmitValidation: { success, errorCode },
  });
});
