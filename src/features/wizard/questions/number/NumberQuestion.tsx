import { useState } from 'react';
import { DeprecatedTypography, DoubleInput, UnitInput, type UnitInputProps } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { type AnswerNumber, answersOf, bindAnswers, WIZARD_UNITS_ENUMS } from '../../model';
import { useIsRequiredErrors, useJoinedErrorsMessageExceptRequired } from '../../player/wizardData';
import { SlideInputSwitchWrapper, WIZARD_INPUT_ACCESSORY_VIEW_ID } from '../../slide/inputSwitch';
import type { WidgetOf } from '../questionWidget';
import { ShakeError } from '../ShakeError';
import { CKats } from './CKats';
import { answersOfRange, changeUnit, enterNumber, isPair, numberAt, unitLabel } from './numberAnswers';
import { fieldText, parseNumber } from './numberText';
import { UnitDropdown } from './UnitDropdown';

type UnitOptions = { arity: string | null; values: readonly AnswerNumber[]; units: readonly string[] };

/** The unit of the numbers, with its name. */
function useUnit({ arity, values, units }: UnitOptions) {
  // The answer that contains the unit disappears while its number is being retyped.
  const [lastUnit, setLastUnit] = useState(values[0]?.unit);
  const unit = values[0]?.unit ?? lastUnit;
  if (unit !== lastUnit) setLastUnit(unit);
  if (isPair(arity)) return { unitKey: units[0], unitValue: units[0] ? unitLabel(units[0], undefined) : '' };
  const unitKey = unit ?? units[0];
  return { unitKey, unitValue: unitKey ? unitLabel(unitKey, values[0]?.number) : '' };
}

/** Asks for a number, for a range, or for a number in a unit of the customer's choice. */
export function NumberQuestion({
  id,
  arity,
  units: givenUnits,
  views,
  options,
  hasPersonalData,
  values: answers,
  errors,
  onFocus,
  analyticsAction,
  changeAnswers,
  presubmitAction,
}: WidgetOf<'Number'>) {
  const values = answersOf(answers, 'AnswerNumber');
  const units = givenUnits ?? [];
  const ckats = options?.questionCkats ?? [];
  const { unitKey, unitValue } = useUnit({ arity, values, units });
  const [typed, setTyped] = useState<Readonly<Record<number, string>>>({});
  const { requiredError } = useIsRequiredErrors(errors);
  const errorMessage = useJoinedErrorsMessageExceptRequired(errors);
  const invalid = errors.length > 0;
  const write = (next: readonly AnswerNumber[]) => changeAnswers(bindAnswers(id, next));

  const fieldAt = (index: number) => {
    const view = views?.find((each) => each.index === index);
    const value = fieldText(typed[index] ?? '', numberAt(values, index));
    const placeholder = view?.placeholder ?? undefined;
    return {
      ref: hasPersonalData ? markSensitive : undefined,
      value,
      placeholder,
      leading: view?.prefix ? (
        <DeprecatedTypography size="l" color={invalid ? 'error500' : 'g500'} style={{ opacity: 0.5 }}>
          {view.prefix}
        </DeprecatedTypography>
      ) : undefined,
      unit: unitValue || (view?.suffix ?? ''),
      unitAlwaysShow: true,
      unitOverrideValueText: value || placeholder,
      inputAccessoryViewID: WIZARD_INPUT_ACCESSORY_VIEW_ID,
      invalid,
      onFocus,
      onChangeText: (text: string) => {
        setTyped((all) => ({ ...all, [index]: text }));
        write(enterNumber(values, { index, number: parseNumber(text), unit: unitKey, arity }));
      },
      onBlur: () => presubmitAction(),
    } satisfies UnitInputProps;
  };

  const drawForm = () => {
    if (isPair(arity))
      return (
        <DoubleInput
          invalid={invalid}
          description={errorMessage}
          first={
            <SlideInputSwitchWrapper>
              <DoubleInput.Input {...fieldAt(0)} />
            </SlideInputSwitchWrapper>
          }
          second={
            <SlideInputSwitchWrapper>
              <DoubleInput.Input {...fieldAt(1)} />
            </SlideInputSwitchWrapper>
          }
        />
      );
    const { unit, ...field } = fieldAt(0);
    if (units.length > 1)
      return (
        <UnitDropdown
          {...field}
          units={units}
          chosenUnit={unitKey}
          analyticsAction={analyticsAction}
          errorMessage={errorMessage}
          onChangeUnit={(chosen, label) => {
            if (!WIZARD_UNITS_ENUMS.includes(chosen)) return;
            write(changeUnit(values, chosen));
            analyticsAction({ name: 'wizard_answer_measure_chosen', wizard_answer_measure: label });
          }}
        />
      );
    return (
      <SlideInputSwitchWrapper>
        <UnitInput {...field} unit={unit} description={errorMessage} />
      </SlideInputSwitchWrapper>
    );
  };

  return (
    <>
      <ShakeError isError={requiredError || errorMessage !== undefined} clearErrors={requiredError}>
        {drawForm()}
      </ShakeError>
      {ckats.length > 0 && (
        <CKats ckats={ckats} values={values} onSelect={(range) => write(answersOfRange(range, unitKey))} />
      )}
    </>
  );
}
