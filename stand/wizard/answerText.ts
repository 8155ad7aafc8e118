// Formats an answer for a summary.
import { prettyNumber } from '@core/russian';
import type { Question } from '../answers.generated';
import { dayOf, times } from '../dates';
import type { GivenAnswer } from './questionnaire';

type Later = Promise<unknown> | ((...args: never[]) => unknown);
type Written<Value> = Value extends Later
  ? never
  : Value extends (infer Item)[]
    ? Written<Item>[]
    : Value extends object
      ? { [Name in keyof Value]: Written<Value[Name]> }
      : Value;
export type WrittenQuestion = Written<Question>;
/** The types allow an answer's fields to be promises, but those of questions are always plain values. */
export const written = (question: Question) => question as WrittenQuestion;

const dayAndMonth = new Intl.DateTimeFormat('ru', { day: 'numeric', month: 'long', timeZone: 'UTC' });

function nameDay(date: string, now: number): string {
  const name = dayAndMonth.format(new Date(date));
  if (date === dayOf(now)) return `сегодня, ${name}`;
  return date === dayOf(now + times.day) ? `завтра, ${name}` : name;
}

function nameNumbers(question: WrittenQuestion, answers: GivenAnswer[]): string {
  const views = question.__typename === 'QuestionNumber' ? (question.views ?? []) : [];
  const [view] = views;
  const suffix = view?.suffix ? ` ${view.suffix}` : '';
  const bounds = answers.map(({ index = 0, number = 0 }) => {
    const bound = views.length > 1 ? `${['от', 'до'][index]} ` : '';
    return bound + prettyNumber(number);
  });
  return bounds.join(' ') + suffix;
}

function nameOption(question: WrittenQuestion, { id, input, label }: GivenAnswer): string {
  const variants = question.__typename === 'QuestionChoice' ? question.variants : [];
  const own = variants?.find((variant) => variant.id === id)?.label;
  return input || own?.replace(/^./, (letter) => letter.toLowerCase()) || label || '';
}

function nameAnswer(question: WrittenQuestion, answer: GivenAnswer, now: number): string {
  const { date, day, from, slots = [], text, time, to } = answer;
  if (answer.type === 'AnswerChoice') return nameOption(question, answer);
  if (answer.type === 'AnswerDate') return date ? nameDay(date, now) : 'в любой день';
  if (answer.type === 'AnswerTimeRange') return `с ${from} до ${to}`;
  if (answer.type === 'AnswerSchedule') {
    const days = question.__typename === 'QuestionSchedule' ? question.days : [];
    return [days?.find(({ id }) => id === day)?.shortName, slots.join(', ')].filter(Boolean).join(' ');
  }
  return text ?? time ?? '';
}

/** Formatted for use in a sentence with others. Empty if there is no answer. */
export function answerText(question: WrittenQuestion, answers: GivenAnswer[], now: number): string {
  if (answers.length === 0) return '';
  if (question.type === 'Number') return nameNumbers(question, answers);
  return answers
    .map((answer) => nameAnswer(question, answer, now))
    .filter(Boolean)
    .join(', ');
}
