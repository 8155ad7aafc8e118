import {
  type AnswerDate,
  type AnswersByQuestionId,
  bindAnswers,
  ERRORS_CHECK_TYPES,
  type QuestionAnswers,
  type SlideNode,
} from '../../model';
import { createAnswer } from '../date/dateAnswers';
import { type Day, readDay } from '../date/days';

/** The answer shown until the customer chooses a day: today, or the first day of a calendar that begins later. */
export function assumeDay(minDate: string | null | undefined, today: Day): AnswerDate {
  const first = readDay(minDate) ?? today;
  return createAnswer(first > today ? first : today, 0);
}

/**
 * The days that a slide needs, and that the customer sees but hasn't chosen. Those who agree with them just continue.
 * Optional ones stay open: an order must not end today because it only got another first day.
 */
export const findAssumedDays = (
  { questions }: SlideNode,
  answers: AnswersByQuestionId,
  today: Day,
): QuestionAnswers[] =>
  (questions ?? []).flatMap((question) => {
    if (question.type !== 'DateTime' || answers[question.id]?.length) return [];
    const isRequired = question.checks?.some(({ type }) => type === ERRORS_CHECK_TYPES.REQUIRED);
    return isRequired ? bindAnswers(question.id, [assumeDay(question.view?.minDate, today)]) : [];
  });
