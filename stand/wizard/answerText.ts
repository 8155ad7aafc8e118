// Formats an answer for a summary.
import { NBSP, plural, prettyNumber } from '@core/russian';
import type { Question } from '../answers.generated';
import { daysText, hoursText, periodText } from './dayText';
import type { GivenAnswer } from './questionnaire';

type Later = Promise<unknown> | ((...args: never[]) => unknown);
type Written<Value> = Value extends Later
  ? never
  : Value extends (infer Item)[]
    ? Written<Item>[]
    : Value extends object
      ? { [Name in keyof Value]: Written<Value[Name]> }
      : Value;
type WrittenQuestion = Written<Question>;
type QuestionOf<Type> = Extract<WrittenQuestion, { __typename: Type }>;
/** The types allow an answer's fields to be promises, but those of questions are always plain values. */
export const written = (question: Question) => question as WrittenQuestion;

const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

/** The names for 1, 2 and 5 of each unit that a question offers. */
const units: Record<string, [string, string, string]> = {
  hour: ['час', 'часа', 'часов'],
  minute: ['минута', 'минуты', 'минут'],
};

function numbersText({ arity, views }: QuestionOf<'QuestionNumber'>, answers: GivenAnswer[]): string {
  const given = answers.filter(({ number = -1 }) => number >= 0); // it is -1 if only a unit was chosen
  if (!given[0]) return '';
  const { number = 0, unit = '' } = given[0];
  const isRange = arity === 'Pair' || given.length > 1;
  const bounds = ['от', 'до'].flatMap((word, index) => {
    const bound = given.find((answer) => answer.index === index)?.number;
    return bound === undefined ? [] : (isRange ? word + NBSP : '') + prettyNumber(bound);
  });
  const suffix = units[unit] ? plural(number, ...units[unit]) : views?.[0]?.suffix;
  return bounds.join(' ') + (suffix ? NBSP + suffix : '');
}

function optionText(
  { datasource, variants }: QuestionOf<'QuestionChoice'>,
  { id, input, label = '' }: GivenAnswer,
): string {
  const variant = variants?.find((each) => each.id === id);
  const { prefix, suffix } = variant?.view ?? {};
  if (input) return [prefix && lowerFirst(prefix), input, suffix].filter(Boolean).join(NBSP);
  return datasource?.startsWith('geo/') ? label : lowerFirst(variant?.label ?? label);
}

const daysOf = (answers: GivenAnswer[]) => answers.flatMap(({ date }) => date || []);

function datesText({ arity }: QuestionOf<'QuestionDate'>, answers: GivenAnswer[], now: number): string {
  const days = daysOf(answers);
  if (days.length === 0) return 'в любой день';
  if (arity !== 'Pair') return daysText(days, now);
  const [first, last] = [0, 1].map((end) => answers.find(({ index }) => index === end)?.date);
  return periodText(first, last);
}

/** "Вт с 18:00 до 20:00, сб". Any time suits on a day without hours. */
const scheduleText = ({ days }: QuestionOf<'QuestionSchedule'>, answers: GivenAnswer[]) =>
  (days ?? []).flatMap(({ id, shortName }) => {
    const slots = answers.find(({ day }) => day === id)?.slots;
    if (!slots) return [];
    const hours = slots.map((slot) => slot.split('-')).map(([from = '', to = '']) => ({ from, to }));
    return [lowerFirst(shortName ?? ''), hoursText(hours)].filter(Boolean).join(' ');
  });

function textsOf(question: WrittenQuestion, answers: GivenAnswer[], now: number): string[] {
  switch (question.__typename) {
    case 'QuestionNumber':
      return [numbersText(question, answers)];
    case 'QuestionChoice':
      return answers.map((answer) => optionText(question, answer));
    case 'QuestionDate':
      return [datesText(question, answers, now)];
    case 'QuestionDateTime':
      return [
        daysText(daysOf(answers), now),
        hoursText(answers.flatMap(({ from, to }) => (from && to ? { from, to } : []))),
      ];
    case 'QuestionSchedule':
      return scheduleText(question, answers);
    default:
      return answers.map(({ text = '' }) => text);
  }
}

/** Formatted for use in a sentence with others. Empty if there is no answer. */
export const answerText = (question: WrittenQuestion, answers: GivenAnswer[], now: number): string =>
  answers.length > 0 ? textsOf(question, answers, now).filter(Boolean).join(', ') : '';
