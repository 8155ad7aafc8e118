import { useState } from 'react';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  digitsOf,
  PhoneInput,
  useStyleSheet,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import type { UiElementProps } from '../widget/types';
import { FieldErrors } from './FieldErrors';
import { useErrorManager, useErrorsOfField } from './stepErrors';
import { StepScreen } from './StepScreen';
import { usePhoneNumber, useTemplateProps } from './templateSettings';

type Props = Omit<UiElementProps['StrategySelector'], 'goToStart'>;

/** Asks for a phone number, either to sign in or to replace the customer's old one. */
export function StrategySelector({ availableStrategies, startStrategy, isLoading, errors }: Props) {
  const styles = useStyleSheet(sheet);
  const { defaultPhone = '' } = useTemplateProps();
  const [phoneNumber, setPhoneNumber] = usePhoneNumber();
  const [isComplete, setComplete] = useState(false);
  const [hasBeenFocused, setHasBeenFocused] = useState(false);
  const { own, others } = useErrorsOfField(errors, 'phoneNumber');
  useErrorManager(others);

  const changesPhone = availableStrategies.includes('changePhone');
  if (!changesPhone && !availableStrategies.includes('phone')) return null;

  const isUnchanged = changesPhone && digitsOf(phoneNumber) === digitsOf(defaultPhone);
  const canSubmit = isComplete && !isUnchanged && !isLoading;
  const submit = () =>
    void startStrategy({ type: changesPhone ? 'changePhone' : 'phone', initialState: { phoneNumber } });

  return (
    <StepScreen
      isFirst
      footer={
        hasBeenFocused && (
          <Button
            testID="auth_submit"
            color="veltoBrand"
            loading={isLoading}
            disabled={!canSubmit}
            onPress={submit}
          >
            Подтвердить
          </Button>
        )
      }
    >
      <DeprecatedHeading size="m" color="g500" style={styles.text}>
        Ваш номер
      </DeprecatedHeading>
      <PhoneInput
        ref={markSensitive}
        testID="auth_phone"
        delayedAutoFocus
        value={phoneNumber}
        onChangeText={setPhoneNumber}
        onMaskEndHandler={setComplete}
        onFocus={() => setHasBeenFocused(true)}
        onSubmitEditing={canSubmit ? submit : undefined}
        invalid={own.length > 0}
        style={styles.field}
      />
      <FieldErrors errors={own} style={styles.errors} />
      <DeprecatedTypography size="m" color="g400" style={[styles.text, styles.explanation]}>
        Отправим СМС с кодом подтверждения. Присылать рекламу не будем.
      </DeprecatedTypography>
    </StepScreen>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  text: { marginHorizontal: grids.containerHorizontalText },
  field: { marginTop: spaces[6], marginHorizontal: grids.containerHorizontalContent },
  errors: { marginHorizontal: grids.containerHorizontalContent + 20 },
  explanation: { marginTop: spaces[4] },
}));
