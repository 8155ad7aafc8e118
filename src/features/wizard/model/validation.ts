import { logger } from '@core/logger';
import { type Answer, type AnswerOf, type AnswersByQuestionId, answersOf } from './answers';
import { ERROR_TEXTS, ERRORS_CHECK_TYPES, LEVEL_ERROR } from './errors';
import type { Check, Question, SlideNode, Variant } from './slide';
import { NODE_METHODS } from './vocabulary';

/** An error on a slide, detected by the app or the server. Without a question, it concerns the whole step. */
export type WizardError = {
  questionId?: number | null;
  message: string;
  level?: string | null;
  /** The check that failed. Only set by the app, and only if an answer is missing. */
  type?: string;
  value?: unknown;
};

export type AnswerErrorResult = { errorMessage: string | null; value: unknown };
type Extra = { mode: 'Common' | 'Regexp'; method?: string; checkRegexp?: Check };
type Handler<Type extends Answer['type']> = (input: {
  answer: AnswerOf<Type>;
  extra: Extra;
}) => AnswerErrorResult;
export type AnswerErrorHandlers = { readonly [Type in Answer['type']]?: Handler<Type> };

type Slide = { node: SlideNode; answersState: AnswersByQuestionId };
type Validation = Slide & { additionalGetAnswerErrorHandlers?: AnswerErrorHandlers };

export const nullErrMessage = (): AnswerErrorResult => ({ errorMessage: null, value: null });

/** If this engine can't parse a pattern, the server checks the answer instead. */
function matches(pattern: string, value: string): boolean {
  try {
    return new RegExp(pattern).test(value);
  } catch (error) {
    logger.error(
      { error, tags: ['#wizard'], event: { action: 'wizard_check_regexp' } },
      'Unreadable pattern',
    );
    return true;
  }
}

/** Checks a plain value: first its format, then the server's patterns. */
function checkValue(
  value: string | number,
  { mode, checkRegexp }: Extra,
  isOfShape: (value: unknown) => boolean,
): AnswerErrorResult {
  if (mode === 'Common')
    return !value || isOfShape(value) ? nullErrMessage() : { errorMessage: ERROR_TEXTS.COMMON, value: null };
  const fits = (checkRegexp?.args ?? []).every((pattern) => matches(pattern, String(value)));
  return fits ? nullErrMessage() : { errorMessage: checkRegexp?.message || ERROR_TEXTS.COMMON, value: null };
}

export const getAnswerTextErrorMessage: Handler<'AnswerText'> = ({ answer, extra }) =>
  checkValue(answer.text, extra, (text) => typeof text === 'string');

export const getAnswerNumberErrorMessage: Handler<'AnswerNumber'> = ({ answer, extra }) =>
  checkValue(answer.number, extra, (number) => typeof number === 'number');

export const getAnswerDateErrorMessage: Handler<'AnswerDate'> = ({ answer, extra }) =>
  checkValue(answer.date, extra, (date) => /\d{4}-\d{2}-\d{2}/.test(String(date)));

export const getAnswerTimeErrorMessage: Handler<'AnswerTime'> = ({ answer, extra }) =>
  checkValue(answer.time, extra, (time) => /\d{2}:\d{2}/.test(String(time)));

export const getAnswerYandexGeoErrorMessage: Handler<'AnswerYandexGeo'> = ({ answer, extra }) => {
  // Patterns don't apply to places, and a customer who is still moving the map shouldn't see an error.
  if (extra.mode === 'Regexp' || extra.method === NODE_METHODS.TYPES.PRESUBMIT) return nullErrMessage();
  if (answer.useForFallback) return nullErrMessage();
  if (!answer.isValidRadius)
    return { errorMessage: ERROR_TEXTS.INVALID_RADIUS_GEO_ERROR, value: answer.text };
  if (!answer.isValidCoordinates)
    return { errorMessage: ERROR_TEXTS.INVALID_COORDINATES_GEO_ERROR, value: answer.text };
  return nullErrMessage();
};

const handlers: AnswerErrorHandlers = {
  AnswerText: getAnswerTextErrorMessage,
  AnswerNumber: getAnswerNumberErrorMessage,
  AnswerDate: getAnswerDateErrorMessage,
  AnswerTime: getAnswerTimeErrorMessage,
  AnswerYandexGeo: getAnswerYandexGeoErrorMessage,
};

/** The errors in one question's answers, at most one per answer. */
export function getAnswerError({
  questionId,
  answers,
  extra,
  additionalGetAnswerErrorHandlers,
}: {
  questionId: number;
  answers: readonly (Answer | null | undefined)[];
  extra: Extra;
  additionalGetAnswerErrorHandlers?: AnswerErrorHandlers;
}): WizardError[] {
  return answers.flatMap((answer) => {
    if (!answer) return [];
    for (const table of [additionalGetAnswerErrorHandlers, handlers]) {
      // Each handler receives the answers of the type it is registered for.
      const handle = table?.[answer.type] as Handler<Answer['type']> | undefined;
      const { errorMessage, value } = handle?.({ answer, extra }) ?? nullErrMessage();
      if (errorMessage) return [{ questionId, message: errorMessage, level: LEVEL_ERROR, value }];
    }
    return [];
  });
}

const isSlide = (node: SlideNode) => node.type === 'Slide';
const findCheck = (question: Question, type: string) => question.checks?.find((check) => check.type === type);

/** The slide's answered questions, sorted by ID. Answers from other slides are omitted. */
function answeredQuestions({ node, answersState }: Slide) {
  return (isSlide(node) ? (node.questions ?? []) : [])
    .flatMap((question) => {
      const answers = answersState[question.id];
      return answers ? [{ question, answers }] : [];
    })
    .toSorted((a, b) => a.question.id - b.question.id);
}

/** Finds values of the wrong type, and addresses that aren't precise enough. */
export const validateCommon = ({
  method,
  additionalGetAnswerErrorHandlers,
  ...slide
}: Validation & { method?: string }): WizardError[] =>
  answeredQuestions(slide).flatMap(({ question, answers }) =>
    getAnswerError({
      questionId: question.id,
      answers,
      extra: { mode: 'Common', method },
      additionalGetAnswerErrorHandlers,
    }),
  );

/** Whether the customer has filled in the text field of every chosen option that has one. */
export const isFreeEntryAnswersValid = (answers: readonly Answer[], variants: readonly Variant[]): boolean =>
  answersOf(answers, 'AnswerChoice').every(
    ({ id, input }) =>
      Boolean(input) || !variants.some((variant) => variant.id === id && variant.view?.isFreeEntry),
  );

export const validateRequired = ({ node, answersState }: Slide): WizardError[] =>
  (isSlide(node) ? (node.questions ?? []) : []).flatMap((question): WizardError[] => {
    const { id: questionId } = question;
    const answers = answersState[questionId] ?? [];
    const { REQUIRED, REQUIRED_FREE_INPUT } = ERRORS_CHECK_TYPES;
    if (question.type === 'Choice' && !isFreeEntryAnswersValid(answers, question.variants ?? [])) {
      const message =
        findCheck(question, REQUIRED_FREE_INPUT)?.message || ERROR_TEXTS.REQUIRED_QUESTION_WITH_INPUT;
      return [{ questionId, type: REQUIRED_FREE_INPUT, message, level: LEVEL_ERROR }];
    }
    const required = findCheck(question, REQUIRED);
    if (!required || answers.length > 0) return [];
    const message = required.message || ERROR_TEXTS.REQUIRED_QUESTION;
    return [{ questionId, type: REQUIRED, message, level: LEVEL_ERROR }];
  });

/** Checks the server's patterns. */
export const validateRegexp = ({ additionalGetAnswerErrorHandlers, ...slide }: Validation): WizardError[] =>
  answeredQuestions(slide).flatMap(({ question, answers }) => {
    const checkRegexp = findCheck(question, ERRORS_CHECK_TYPES.REGEXP);
    if (!checkRegexp) return [];
    const extra = { mode: 'Regexp', checkRegexp } as const;
    return getAnswerError({ questionId: question.id, answers, extra, additionalGetAnswerErrorHandlers });
  });

/** All the checks that run before continuing to the next slide. */
export const validateAnswers = (input: Validation): WizardError[] => [
  ...validateCommon(input),
  ...validateRequired(input),
  ...validateRegexp(input),
];
