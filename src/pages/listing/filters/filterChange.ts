import type {
  Answer,
  AnswerChoice,
  QuestionAnswers,
  WizardListingFiltersBlockType,
  WizardListingFiltersContent,
} from '@features/wizard';

/** What a press on a filter asks for. */
export type WizardFilterChange = {
  /** The step of the questionnaire that does it. */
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

/** All answers that the question has after a change. Only choices stand beside each other. */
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
