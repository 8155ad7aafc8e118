import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useMount } from '@core/hooks';
import { Button, createStyleSheet, DeprecatedHeading, Input, useStyleSheet } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import type { UiElementProps } from '../widget/types';
import { FieldErrors } from './FieldErrors';
import { useErrorManager, useErrorsOfField } from './stepErrors';
import { StepScreen } from './StepScreen';
import { TermsOfUse } from './TermsOfUse';
import { pageAuthNameShown } from './trackers';
import { useShake } from './useShake';

/** Asks a new customer for a name. */
export function RegistrationStep({
  errors,
  requestedFields,
  onSubmit,
  isLoading,
}: UiElementProps['RegistrationStep']) {
  const styles = useStyleSheet(sheet);
  const suggestedName = requestedFields.name?.suggestedValue ?? '';
  const [name, setName] = useState(suggestedName);
  useMount(() => pageAuthNameShown({ auth_type: 'phone' }));

  const { own, others } = useErrorsOfField(errors, 'name');
  useErrorManager(others);
  const [mended, setMended] = useState<typeof own>();
  const isInvalid = own.length > 0 && own !== mended;

  const { shaken, shake } = useShake();
  useEffect(() => {
    if (own.length > 0) shake();
  }, [own, shake]);

  function change(text: string) {
    setName(text);
    setMended(own);
  }
  const submit = () => {
    if (!isLoading) void onSubmit({ name: name.trim() });
  };

  return (
    <StepScreen
      footer={
        <Button
          testID="auth_registration_submit"
          color="veltoBrand"
          disabled={isLoading}
          loading={isLoading}
          onPress={submit}
        >
          Продолжить
        </Button>
      }
    >
      <View style={styles.form}>
        <DeprecatedHeading size="m" color="g500" style={styles.text}>
          Как вас зовут?
        </DeprecatedHeading>
        <View>
          <Animated.View style={shaken}>
            <Input
              ref={markSensitive}
              testID="auth_registration_name"
              placeholder="Имя"
              defaultValue={suggestedName}
              onChangeText={change}
              onSubmitEditing={submit}
              textContentType="name"
              autoComplete="name"
              autoCapitalize="words"
              returnKeyType="send"
              blurOnSubmit={false}
              showClearIcon
              delayedAutoFocus
              invalid={isInvalid}
            />
          </Animated.View>
          <FieldErrors errors={isInvalid ? own : []} />
        </View>
        <View style={styles.text}>
          <TermsOfUse isLoading={isLoading} />
        </View>
      </View>
    </StepScreen>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  form: { gap: spaces[6], marginHorizontal: grids.containerHorizontalContent },
  text: { marginHorizontal: grids.containerHorizontalText - grids.containerHorizontalContent },
}));
