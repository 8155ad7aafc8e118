import { useState } from 'react';
import { Platform } from 'react-native';
import { Input } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { answersOf, bindAnswers } from '../model';
import { useIsRequiredErrors, useJoinedErrorsMessageExceptRequired } from '../player/wizardData';
import { SlideInputSwitchWrapper, WIZARD_INPUT_ACCESSORY_VIEW_ID } from '../slide/inputSwitch';
import type { WidgetOf } from './questionWidget';
import { ShakeError } from './ShakeError';
import { useHeldField } from './useHeldField';

/** An answer in the customer's own words. */
export function Text({
  id,
  view,
  multiline,
  hasPersonalData,
  values,
  errors,
  onFocus,
  changeAnswers,
  presubmitAction,
}: WidgetOf<'Text'>) {
  const saved = answersOf(values, 'AnswerText')[0]?.text ?? '';
  const [text, setText] = useState(saved);
  const { requiredError } = useIsRequiredErrors(errors);
  const whyRefused = useJoinedErrorsMessageExceptRequired(errors);
  const save = () => changeAnswers(bindAnswers(id, text ? [{ type: 'AnswerText', text, unit: null }] : []));
  const field = useHeldField(() => {
    if (text !== saved) save();
  });

  return (
    <ShakeError isError={requiredError}>
      <SlideInputSwitchWrapper id={String(id)}>
        <Input
          ref={hasPersonalData ? markSensitive : undefined}
          placeholder={view?.placeholder ?? ''}
          value={text}
          onChangeText={setText}
          disabled={Boolean(view?.disabled)}
          multiline={Boolean(multiline)}
          numberOfLines={4}
          invalid={errors.length > 0}
          help={whyRefused}
          inputAccessoryViewID={WIZARD_INPUT_ACCESSORY_VIEW_ID}
          returnKeyType={multiline && Platform.OS === 'android' ? 'none' : undefined}
          onFocus={() => {
            field.hold();
            onFocus();
          }}
          onBlur={() => {
            field.release();
            presubmitAction(save());
          }}
        />
      </SlideInputSwitchWrapper>
    </ShakeError>
  );
}
