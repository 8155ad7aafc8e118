import { View } from 'react-native';
import { Radio } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { type AnswerChoice, answerFromVariant, type Variant } from '../../model';
import { optionRow } from '../questionWidget';
import { FreeEntry } from './FreeEntry';
import { getComments } from './getComments';
import type { ListProps } from './List';
import { useChoiceAnalytics } from './useChoiceAnalytics';

/** Lets the customer choose one of several options. */
export function SingleChoice({
  id,
  variants,
  value,
  errors,
  isRequiredError,
  isRequiredFreeInputError,
  hasPersonalData,
  onFocus,
  analyticsAction,
  presubmitAction,
  onChangeAnswers,
  onChangeFreeEntryAnswers,
}: ListProps & { value: AnswerChoice | undefined }) {
  const { trackChoiceAction } = useChoiceAnalytics({ analyticsAction, questionId: id });

  const choose = (variant: Variant) => {
    const isFreeEntry = Boolean(variant.view?.isFreeEntry);
    // Tapping the chosen option again continues to the next slide, but must not delete the text typed next to it.
    if (value?.id === variant.id) return onChangeAnswers([value], isFreeEntry);
    const chosen = answerFromVariant(variant);
    onChangeAnswers([chosen], isFreeEntry);
    trackChoiceAction({ newChecked: chosen, unchecked: value && [value] });
  };

  return (
    <View role="radiogroup">
      {variants.map((variant) => {
        const isChosen = variant.id === value?.id;
        const comments = getComments({ variant, answers: value ? [value] : [] });
        if (variant.view?.isFreeEntry)
          return (
            <FreeEntry
              key={variant.id}
              radio
              variant={variant}
              checked={isChosen}
              input={(isChosen && value.input) || ''}
              description={comments}
              errors={errors}
              invalid={isRequiredError || isRequiredFreeInputError}
              checkboxInvalid={isRequiredError}
              hasPersonalData={hasPersonalData}
              onFocus={onFocus}
              analyticsAction={analyticsAction}
              presubmitAction={presubmitAction}
              onCheckChanged={() => choose(variant)}
              onInputChanged={(text) => onChangeFreeEntryAnswers([answerFromVariant(variant, text)])}
            />
          );
        return (
          <Radio
            key={variant.id}
            ref={hasPersonalData ? markSensitive : undefined}
            {...optionRow}
            label={variant.label ?? ''}
            subtitle={comments}
            checked={isChosen}
            invalid={isRequiredError}
            onChange={() => choose(variant)}
          />
        );
      })}
    </View>
  );
}
