import type { AnswerChoice, Variant } from '../../model';
import { answersOf, bindAnswers } from '../../model';
import { useIsRequiredErrors } from '../../player/wizardData';
import type { QuestionWidgetProps } from '../questionWidget';
import { ShakeError } from '../ShakeError';
import type { ChoiceProps } from './Choice';
import { MultiChoice } from './MultiChoice';
import { SingleChoice } from './SingleChoice';

/** The question's data that both types of list need. */
export type ListProps = Pick<
  QuestionWidgetProps,
  'id' | 'errors' | 'analyticsAction' | 'presubmitAction' | 'onFocus'
> & {
  variants: readonly Variant[];
  isRequiredError: boolean;
  isRequiredFreeInputError: boolean;
  hasPersonalData: boolean;
  /** Called when an option is tapped. If the option has a text field, the customer gets time to type. */
  onChangeAnswers: (answers: readonly AnswerChoice[], isFreeEntry: boolean) => void;
  /** Called when the customer types next to an option. */
  onChangeFreeEntryAnswers: (answers: readonly AnswerChoice[]) => void;
};

/** Shows all options in a column. */
export function List({
  id,
  arity,
  variants,
  options,
  hasPersonalData,
  errors,
  values,
  onFocus,
  analyticsAction,
  changeAnswers,
  presubmitAction,
  submitAction,
}: ChoiceProps) {
  const { requiredError, ...required } = useIsRequiredErrors(errors);
  if (!variants?.length) throw new Error('Cannot render "List" without variants');

  const answers = answersOf(values, 'AnswerChoice');
  const common: ListProps = {
    id,
    errors,
    analyticsAction,
    presubmitAction,
    onFocus,
    variants,
    ...required,
    hasPersonalData: Boolean(hasPersonalData),
    onChangeAnswers(chosen, isFreeEntry) {
      const all = changeAnswers(bindAnswers(id, chosen));
      if (options?.autoSubmit && !isFreeEntry) submitAction(all);
      else presubmitAction(all);
    },
    onChangeFreeEntryAnswers: (chosen) => void changeAnswers(bindAnswers(id, chosen)),
  };
  return (
    <ShakeError isError={requiredError}>
      {arity === 'Multi' && <MultiChoice {...common} values={answers} />}
      {arity === 'Single' && <SingleChoice {...common} value={answers[0]} />}
    </ShakeError>
  );
}
