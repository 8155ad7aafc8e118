import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useClient, useClientOptimisticUpdate, useSetClientDataMutation } from '@entities/client';
import { emailValidator, useValidator } from '@features/auth';
import { useFocusEffect } from '@libs/navigation';
import {
  BottomBar,
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Input,
  showFailure,
  showToast,
  StickyKeyboardBar,
  useStyleSheet,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import {
  getErrorMessage,
  trackProfileEmailShown,
  trackProfileEmailSubmitted,
  trackProfileErrorReceived,
} from '../trackers';

export const LETTER_SENT = 'Отправили письмо для подтверждения почты';

type EnterEmailProps = {
  /** The current address. */
  email?: string;
  screenTitle: string;
  /** Called once the address has been saved, or if it is the current one. */
  onEmailEnter: (address: string) => void;
};

export function EnterEmail({ email, screenTitle, onEmailEnter }: EnterEmailProps) {
  const styles = useStyleSheet(sheet);
  const { id: kk_id = '' } = useClient().data ?? {};
  const [text, setText] = useState(email ?? '');
  const { error, validate } = useValidator(emailValidator, { required: true });
  const cache = useQueryClient();
  const update = useClientOptimisticUpdate();
  useFocusEffect(useCallback(() => trackProfileEmailShown({ kk_id }), [kk_id]));
  const trackFailure = (error_message: string) =>
    trackProfileErrorReceived({ kk_id, error_type: 'email', error_message });
  const { mutate, isPending } = useSetClientDataMutation({
    scope: { id: 'email' }, // the customer may leave and return with another address
    onSuccess(_answer, { email: saved } = {}) {
      void cache.invalidateQueries({ queryKey: useClient.getKey() });
      if (saved) update('email', saved, kk_id);
      showToast(LETTER_SENT);
      trackProfileEmailSubmitted({ kk_id });
      onEmailEnter(saved ?? '');
    },
    onError(failure) {
      trackFailure(getErrorMessage(failure));
      showFailure('Что-то пошло не так, повторите позже');
    },
  });
  const save = () => {
    const address = text.trim();
    if (!validate(address)) {
      const problem = emailValidator(address, { required: true });
      trackFailure(`[${problem?.code}] ${problem?.message}`);
    } else if (address === email) onEmailEnter(address);
    else mutate({ email: address });
  };
  return (
    <>
      <View ref={markSensitive} style={styles.text}>
        <DeprecatedHeading size="s">{screenTitle}</DeprecatedHeading>
        <DeprecatedTypography size="m" color="g450">
          {email
            ? 'Чтобы подтвердить адрес, перейдите по ссылке в письме.'
            : 'Отправим вам письмо со ссылкой для подтверждения почты. Перейдите по ней.'}
        </DeprecatedTypography>
        <Input
          delayedAutoFocus
          placeholder="Адрес электронной почты"
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          returnKeyType="done"
          value={text}
          onChangeText={(typed) => setText(typed)}
          invalid={Boolean(error)}
          help={error?.message}
          style={styles.field}
        />
      </View>
      <BottomBar useDivider={false}>
        <Button fullWidth color="veltoBrand" loading={isPending} disabled={isPending} onPress={save}>
          Сохранить
        </Button>
      </BottomBar>
      <StickyKeyboardBar />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  text: { flex: 1, gap: spaces[3], paddingHorizontal: spaces[6] },
  field: { marginHorizontal: grids.containerHorizontalContent - spaces[6] }, // as wide as the button
}));
