import { Checkbox } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { type AnswerChoice, answerFromVariant, type Variant } from '../../model';
import { optionRow } from '../questionWidget';
import { FreeEntry } from './FreeEntry';
import { getComments } from './getComments';
import type { ListProps } from './List';
import { useChoiceAnalytics } from './useChoiceAnalytics';

/** Several options, in the order they were chosen. */
export function MultiChoice({
  id,
  variants,
  values,
  errors,
  isRequiredError,
  isRequiredFreeInputError,
  hasPersonalData,
  onFocus,
  analyticsAction,
  presubmitAction,
  onChangeAnswers,
  onChangeFreeEntryAnswers,
}: ListProps & { values: readonly AnswerChoice[] }) {
  const { trackChoiceAction } = useChoiceAnalytics({ analyticsAction, questionId: id });
  const answerOf = (variant: Variant) => values.find((answer) => answer.id === variant.id);
  const exclusive = variants.find(({ view }) => view?.disableOtherVariants);
  const isLocked = exclusive !== undefined && answerOf(exclusive) !== undefined;

  const toggle = (variant: Variant) => {
    const current = answerOf(variant);
    const chosen = answerFromVariant(variant);
    const isFreeEntry = Boolean(variant.view?.isFreeEntry);
    if (current) {
      trackChoiceAction({ unchecked: [current] });
      onChangeAnswers(
        values.filter((answer) => answer !== current),
        isFreeEntry,
      );
    } else if (variant.view?.disableOtherVariants) {
      trackChoiceAction({ newChecked: chosen, unchecked: values });
      onChangeAnswers([chosen], isFreeEntry);
    } else {
      trackChoiceAction({ newChecked: chosen });
      onChangeAnswers([...values, chosen], isFreeEntry);
    }
  };

  return variants.map((variant) => {
    const answer = answerOf(variant);
    const comments = getComments({ variant, answers: values });
    if (variant.view?.isFreeEntry)
      return (
        <FreeEntry
          key={variant.id}
          variant={variant}
          checked={answer !== undefined}
          input={answer?.input ?? ''}
          description={comments}
          errors={errors}
          invalid={isRequiredError || isRequiredFreeInputError}
          checkboxInvalid={isRequiredError}
          hasPersonalData={hasPersonalData}
          onFocus={onFocus}
          analyticsAction={analyticsAction}
          presubmitAction={presubmitAction}
          onCheckChanged={() => toggle(variant)}
          onInputChanged={(text) => {
            const written = answerFromVariant(variant, text);
            // Typing also selects the option, because the text needs one to belong to.
            onChangeFreeEntryAnswers(
              answer ? values.map((each) => (each === answer ? written : each)) : [...values, written],
            );
          }}
        />
      );
    return (
      <Checkbox
        key={variant.id}
        ref={hasPersonalData ? markSensitive : undefined}
        {...optionRow}
        label={variant.label ?? ''}
        subtitle={comments}
        checked={answer !== undefined}
        disabled={isLocked && variant !== exclusive}
        invalid={isRequiredError}
        onChange={() => toggle(variant)}
      />
    );
  });
}
