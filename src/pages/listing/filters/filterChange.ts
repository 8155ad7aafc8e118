import type {
  Answer,
  AnswerChoice,
  QuestionAnswers,
  WizardListingFiltersBlockType,
  WizardListingFiltersContent,
} from '@features/wizard';

/** The change requested by pressing a filter. */
export type WizardFilterChange = {
  /** The questionnaire step that makes the change. */
  method: string;
  slideId: string;
  questionId: string;
  answerBoundWithEntity: Answer | null;
  action: 'add' | 'remove';
  filterType: WizardListingFiltersBlockType;
};

type Content = Pick<
  WizardListingFiltersContent,
  'actionMethod' | 'slideId' | 'questionId' | 'answerBoundWithEntity'
>;

export const changeOf = (
  { actionMethod, slideId, questionId, answerBoundWithEntity }: Content,
  action: WizardFilterChange['action'],
  filterType: WizardListingFiltersBlockType,
): WizardFilterChange => ({
  method: actionMethod,
  slideId,
  questionId,
  answerBoundWithEntity: answerBoundWithEntity as Answer | null,
  action,
  filterType,
});

export const isAnswerChoice = (answer: Answer | null | undefined): answer is AnswerChoice =>
  answer?.type === 'AnswerChoice';

export const answersTo = (questionId: string, slidesAnswers: readonly QuestionAnswers[]): readonly Answer[] =>
  slidesAnswers.find((given) => given.questionId === Number(questionId))?.answers ?? [];

/** All of the question's answers after a change. Only choices can have several answers. */
export function answersAfter(
  { questionId, answerBoundWithEntity: answer, action }: WizardFilterChange,
  slidesAnswers: readonly QuestionAnswers[],
): Answer[] {
  if (!answer) return [];
  if (!isAnswerChoice(answer)) return action === 'remove' ? [] : [answer];
  const given = answersTo(questionId, slidesAnswers);
  return action === 'remove'
    ? given.filter((each) => !isAnswerChoice(each) || each.id !== answer.id)
    : [...given, answer];
}
