import { type Answer, type AnswersByQuestionId, answersOf, type QuestionAnswers } from './answers';
import { ERROR_TEXTS, ERRORS_CHECK_TYPES } from './errors';
import type { SlideNode } from './slide';
import type { WizardError } from './validation';
import { SLIDE_TAGS, WIZARD_ANALYTICS } from './vocabulary';

export type WizardAnalyticsEvent = { name: string; fields: Record<string, unknown> };
type Collector = (
  questionId: number,
  oldAnswers: readonly Answer[],
  newAnswers: readonly Answer[],
) => WizardAnalyticsEvent[];

function valueOf(answer: Answer | undefined): string {
  switch (answer?.type) {
    case 'AnswerText':
      return answer.text;
    case 'AnswerNumber':
      return String(answer.number);
    case 'AnswerEmail':
      return answer.email;
    case 'AnswerPhone':
      return answer.phone;
    default:
      return '';
  }
}

const inputBegun = (questionId: number, value: string): WizardAnalyticsEvent => ({
  name: 'wizard_input_begun',
  fields: {
    wizard_question_id: questionId,
    wizard_answer_value: value,
    event_key: String(questionId),
  },
});

const choiceEvent = (name: string, questionId: number, answerId: string): WizardAnalyticsEvent => ({
  name,
  fields: { wizard_question_id: questionId, wizard_answer_id: answerId, event_key: answerId },
});

const collectInput: Collector = (questionId, oldAnswers) => [inputBegun(questionId, valueOf(oldAnswers[0]))];

const collectChoice: Collector = (questionId, oldAnswers, newAnswers) => {
  const before = answersOf(oldAnswers, 'AnswerChoice');
  const after = answersOf(newAnswers, 'AnswerChoice');
  const set = after.flatMap((answer) => {
    const same = before.find(({ id }) => id === answer.id);
    if (!same) return [choiceEvent('wizard_answer_set', questionId, answer.id)];
    return same === answer ? [] : [inputBegun(questionId, answer.input ?? '')];
  });
  const unset = before
    .filter((answer) => !after.some(({ id }) => id === answer.id))
    .map((answer) => choiceEvent('wizard_answer_unset', questionId, answer.id));
  return [...set, ...unset];
};

const collectors: Readonly<Record<string, Collector>> = {
  Choice: collectChoice,
  Email: collectInput,
  Number: collectInput,
  Phone: collectInput,
  Text: collectInput,
};

export const getCollector = (questionType: string): Collector | undefined => collectors[questionType];

/** The events for a change of answers. They never contain contact details. */
export function collectAnalytics(
  { node, answers }: { node: SlideNode; answers: AnswersByQuestionId },
  { questionId, answers: newAnswers }: QuestionAnswers,
): WizardAnalyticsEvent[] {
  if (node.type !== 'Slide' || node.tags[0] === SLIDE_TAGS.CONTACTS) return [];
  const question = node.questions?.find(({ id }) => id === questionId);
  const collect = question && getCollector(question.type);
  return collect?.(questionId, answers[questionId] ?? [], newAnswers) ?? [];
}

/** The events for a slide that could not be submitted. */
export const mapErrorsToAnalytics = (
  errors: readonly WizardError[],
  node: SlideNode,
): WizardAnalyticsEvent[] =>
  errors.flatMap(({ message, type, value }): WizardAnalyticsEvent[] => {
    if (message === ERROR_TEXTS.INVALID_RADIUS_GEO_ERROR)
      return [
        {
          name: WIZARD_ANALYTICS.EVENTS.YANDEX_SUGGEST_INVALID_RADIUS,
          fields: {
            wizard_slide_tag: SLIDE_TAGS.YANDEX_SUGGEST,
            from_section: 'slide',
            answer_value: value ?? '',
          },
        },
      ];
    if (type !== ERRORS_CHECK_TYPES.REQUIRED && type !== ERRORS_CHECK_TYPES.REQUIRED_FREE_INPUT) return [];
    return [
      {
        name: WIZARD_ANALYTICS.EVENTS.TRY_TO_SKIP_FAILED,
        fields: {
          wizard_slide_id: node.id,
          wizard_slide_version: node.version,
          wizard_slide_type: node.type,
          wizard_slide_tag: node.tags[0] ?? '',
        },
      },
    ];
  });
