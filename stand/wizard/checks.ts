// The checks that must pass before the customer can leave a slide.
import type { WizardRunError } from '../answers.generated';
import type { GivenAnswer, Rule } from './questionnaire';
import { askedOn, askedSlides, givenIn, neighbourOf, slideOf, type WizardSession } from './sessions';

type Broken = (
  answers: GivenAnswer[],
  rule: Required<Pick<Rule, 'limit' | 'patterns' | 'options'>>,
) => boolean;

const textsOf = (answers: GivenAnswer[]) => answers.flatMap(({ text, input }) => text ?? input ?? []);
const numbersOf = (answers: GivenAnswer[]) => answers.flatMap(({ number }) => number ?? []);
const boundOf = (answers: GivenAnswer[], index: number) =>
  answers.find((answer) => (answer.index ?? 0) === index)?.number;

const broken: Record<Rule['type'], Broken> = {
  Required: (answers) => answers.length === 0,
  RequiredFreeInput: (answers, { options }) =>
    answers.some(({ id = '', input }) => options.includes(id) && !input),
  Regexp: (answers, { patterns }) =>
    [...textsOf(answers), ...numbersOf(answers).map(String)].some(
      (value) => !patterns.every((pattern) => new RegExp(pattern).test(value)),
    ),
  Min: (answers, { limit }) => numbersOf(answers).some((number) => number < limit),
  Max: (answers, { limit }) => numbersOf(answers).some((number) => number > limit),
  MinLength: (answers, { limit }) => textsOf(answers).some((text) => text.length < limit),
  MaxLength: (answers, { limit }) => textsOf(answers).some((text) => text.length > limit),
  MaxCount: (answers, { limit }) => answers.length > limit,
  MaxGteMin: (answers) => (boundOf(answers, 0) ?? 0) > (boundOf(answers, 1) ?? Infinity),
};

/** One error for each question, or one for the whole slide. */
export function findErrors(session: WizardSession, slideId: number): WizardRunError[] {
  const slide = slideOf(session, slideId);
  const errors = askedOn(session, slide, slideId).flatMap(({ id, question }) => {
    const answers = session.answers.get(id) ?? [];
    const rule = question.rules.find(({ type, limit = 0, patterns = [], options = [] }) =>
      broken[type](answers, { limit, patterns, options }),
    );
    return rule ? [{ questionId: id, message: rule.message, level: 'Error' }] : [];
  });
  const refusal = slide.refuse?.(givenIn(session));
  return refusal && errors.length === 0 ? [{ message: refusal, level: 'Error' }] : errors;
}

/** The later slides that can't be left as they are, usually because a required answer is missing. */
export const unfinishedAfter = (session: WizardSession, slideId: number): number[] =>
  askedSlides(session)
    .map(({ id }) => id)
    .filter((id) => id > slideId && findErrors(session, id).length > 0);

/** The slide that "next" leads to, or undefined at the end. */
export const nextSlideOf = (session: WizardSession, slideId: number): number | undefined =>
  session.isCorrection ? unfinishedAfter(session, slideId)[0] : neighbourOf(session, slideId, 'after');
