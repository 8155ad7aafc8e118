import type { AnswerChoice, Variant } from '../../model';
import { answersOf, bindAnswers } from '../../model';
import { useIsRequiredErrors } from '../../player/wizardData';
import type { QuestionWidgetProps } from '../questionWidget';
import { ShakeError } from '../ShakeError';
import type { ChoiceProps } from './Choice';
import { MultiChoice } from './MultiChoice';
import { SingleChoice } from './SingleChoice';

/** What both lists get of their question. */
export type ListProps = Pick<
  QuestionWidgetProps,
  'id' | 'errors' | 'analyticsAction' | 'presubmitAction' | 'onFocus'
> & {
  variants: readonly Variant[];
  isRequiredError: boolean;
  isRequiredFreeInputError: boolean;
  hasPersonalData: boolean;
  /** An option was tapped. One that brings a field leaves the customer time to write. */
  onChangeAnswers: (answers: readonly AnswerChoice[], isFreeEntry: boolean) => void;
  /** Something was typed beside an option. */
  onChangeFreeEntryAnswers: (answers: readonly AnswerChoice[]) => void;
};

/** All options under each other. */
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
