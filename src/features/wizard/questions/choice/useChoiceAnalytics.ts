import type { AnswerChoice } from '../../model';
import type { QuestionWidgetProps } from '../questionWidget';

type Told = { newChecked?: AnswerChoice; unchecked?: readonly AnswerChoice[] };

/** Reports which options were selected, and then which were deselected. */
export function useChoiceAnalytics({
  analyticsAction,
  questionId,
}: Pick<QuestionWidgetProps, 'analyticsAction'> & { questionId: number }) {
  const tell = (name: string, { id, input, label }: AnswerChoice) =>
    analyticsAction({
      name,
      wizard_answer_id: id,
      wizard_answer_value: input ?? label,
      event_key: String(questionId),
      wizard_question_id: questionId,
    });
  return {
    trackChoiceAction: ({ newChecked, unchecked = [] }: Told): void => {
      if (newChecked) tell('wizard_answer_set', newChecked);
      for (const answer of unchecked) tell('wizard_answer_unset', answer);
    },
  };
}
