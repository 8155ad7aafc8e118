import { useContext } from 'react';
import { View } from 'react-native';
import { useClient } from '@entities/client';
import { useRequireCheckEmailMutation } from '@features/auth';
import { USER_SETTINGS_SCREENS } from '@libs/navigation';
import { createStyleSheet, showFailure, showToast, useStyleSheet } from '@libs/uikit-rn';
import {
  getErrorMessage,
  trackProfileEmailChangeClicked,
  trackProfileErrorReceived,
  trackProfileSendMessageAgainClicked,
} from '../trackers';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';
import { CloseSheetContext } from './CloseSheetContext';
import { EnterEmail, LETTER_SENT } from './EnterEmail';
import { SubmitEmail } from './SubmitEmail';

/** Asks for an email address, or waits for the customer to confirm it. */
export function ChangeEmailScreen() {
  const styles = useStyleSheet(sheet);
  const { data: client } = useClient();
  const { id: kk_id = '', email, isEmailConfirmed } = client ?? {};
  const { navigate } = useUserSettingsNavigation();
  const close = useContext(CloseSheetContext);
  const { mutate: requireCheck, isPending } = useRequireCheckEmailMutation({
    onSuccess() {
      showToast(LETTER_SENT);
      close();
    },
    onError(error) {
      trackProfileErrorReceived({ kk_id, error_type: 'email', error_message: getErrorMessage(error) });
      showFailure('Не удалось отправить письмо. Попробуйте ещё раз');
    },
  });
  return (
    <View style={styles.screen}>
      {email && !isEmailConfirmed ? (
        <SubmitEmail
          email={email}
          isSending={isPending}
          onChangeEmailPress={() => {
            trackProfileEmailChangeClicked({ kk_id });
            navigate(USER_SETTINGS_SCREENS.ENTER_EMAIL, { email });
          }}
          onResendPress={() => {
            trackProfileSendMessageAgainClicked({ kk_id });
            requireCheck({ email });
          }}
        />
      ) : (
        <EnterEmail
          key={client ? 'known' : 'unknown'} // the field only uses its initial value
          email={email}
          screenTitle={email ? 'Изменить почту' : 'Электронная почта'}
          onEmailEnter={close}
        />
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
}));
