import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { useClient, useClientOptimisticUpdate, useSetClientDataMutation } from '@entities/client';
import { emailValidator, useRequireCheckEmailMutation, useValidator } from '@features/auth';
import { useFocusEffect, useScreenRemoval } from '@libs/navigation';
import {
  BottomBar,
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Input,
  showFailure,
  showToast,
  StickyKeyboardBar,
  useStyleSheet,
  useWayBack,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { BackButton } from '../rows';
import { trackProfileError } from '../trackers';

const SENT = 'Отправили письмо для подтверждения почты';

/** Asks for an email address, or waits for the customer to confirm it. */
export function ChangeEmailScreen() {
  const styles = useStyleSheet(sheet);
  const { data: client } = useClient();
  const [isChanging, setIsChanging] = useState(false);
  const close = useScreenRemoval();
  const { id: kk_id = '', email, isEmailConfirmed } = client ?? {};
  const isWaiting = Boolean(email) && !isEmailConfirmed;
  const stopChanging = () => setIsChanging(false);
  useWayBack({ isOpen: isWaiting && isChanging, onBack: stopChanging });
  return (
    <View style={styles.screen}>
      {isWaiting && !isChanging ? (
        <SubmitEmail
          email={email!}
          kk_id={kk_id}
          onSent={close}
          onChangeEmailPress={() => {
            registerEvent('profile_email_change_clicked', { kk_id });
            setIsChanging(true);
          }}
        />
      ) : (
        <>
          {isWaiting && (
            <View style={styles.back}>
              <BackButton onPress={stopChanging} />
            </View>
          )}
          <EnterEmail
            key={client ? 'known' : 'unknown'} // the field only uses its initial value
            email={email}
            kk_id={kk_id}
            title={email && !isWaiting ? 'Изменить почту' : 'Электронная почта'}
            onEmailEnter={close}
          />
        </>
      )}
    </View>
  );
}

const useShownEvent = (name: string, kk_id: string) =>
  useFocusEffect(useCallback(() => registerEvent(name, { kk_id }), [name, kk_id]));

type SubmitEmailProps = {
  email: string;
  kk_id: string;
  onSent: () => void;
  onChangeEmailPress: () => void;
};

function SubmitEmail({ email, kk_id, onSent, onChangeEmailPress }: SubmitEmailProps) {
  const styles = useStyleSheet(sheet);
  useShownEvent('profile_email_confirm_shown', kk_id);
  const { mutate, isPending } = useRequireCheckEmailMutation({
    onSuccess() {
      showToast(SENT);
      onSent();
    },
    onError(error) {
      trackProfileError(kk_id, 'email', error);
      showFailure('Не удалось отправить письмо. Попробуйте ещё раз');
    },
  });
  return (
    <>
      <View style={styles.text}>
        <DeprecatedHeading size="s">Подтвердите почту</DeprecatedHeading>
        <DeprecatedTypography ref={markSensitive} size="m" color="g450">
          {'Чтобы получать рассылку, перейдите по ссылке в письме. Мы отправили его на '}
          <DeprecatedTypography semibold size="m" color="g450">
            {email}
          </DeprecatedTypography>
        </DeprecatedTypography>
      </View>
      <BottomBar useDivider={false}>
        <ButtonsGroup flexDirection="column">
          <Button color="g200" onPress={onChangeEmailPress}>
            Изменить почту
          </Button>
          <Button
            color="g200"
            loading={isPending}
            onPress={() => {
              registerEvent('profile_email_send_message_again_clicked', { kk_id });
              mutate({ email });
            }}
          >
            Отправить письмо еще раз
          </Button>
        </ButtonsGroup>
      </BottomBar>
    </>
  );
}

type EnterEmailProps = { email?: string; kk_id: string; title: string; onEmailEnter: () => void };

function EnterEmail({ email, kk_id, title, onEmailEnter }: EnterEmailProps) {
  const styles = useStyleSheet(sheet);
  const [text, setText] = useState(email ?? '');
  const { error, validate } = useValidator(emailValidator, { required: true });
  const cache = useQueryClient();
  const update = useClientOptimisticUpdate();
  useShownEvent('profile_email_shown', kk_id);
  const { mutate, isPending } = useSetClientDataMutation({
    scope: { id: 'email' }, // the customer may leave and return with another address
    onSuccess(_answer, { email: saved } = {}) {
      void cache.invalidateQueries({ queryKey: useClient.getKey() });
      if (saved) update('email', saved, kk_id);
      showToast(SENT);
      registerEvent('profile_email_submitted', { kk_id });
      onEmailEnter();
    },
    onError(failure) {
      trackProfileError(kk_id, 'email', failure);
      showFailure('Что-то пошло не так, повторите позже');
    },
  });
  const save = () => {
    const address = text.trim();
    if (!validate(address)) {
      const problem = emailValidator(address, { required: true });
      trackProfileError(kk_id, 'email', `[${problem?.code}] ${problem?.message}`);
    } else if (address === email) onEmailEnter();
    else mutate({ email: address });
  };
  return (
    <>
      <View ref={markSensitive} style={styles.text}>
        <DeprecatedHeading size="s">{title}</DeprecatedHeading>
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

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  back: { paddingHorizontal: spaces[6] },
  text: { flex: 1, gap: spaces[3], paddingHorizontal: spaces[6] },
  field: { marginHorizontal: grids.containerHorizontalContent - spaces[6] }, // as wide as the button
}));
