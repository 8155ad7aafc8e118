import { useCallback } from 'react';
import { View } from 'react-native';
import { useClient } from '@entities/client';
import { useFocusEffect } from '@libs/navigation';
import {
  BottomBar,
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  useStyleSheet,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { trackProfileEmailConfirmShown } from '../trackers';

type SubmitEmailProps = {
  email: string;
  isSending: boolean;
  onChangeEmailPress: () => void;
  onResendPress: () => void;
};

/** An address that the customer hasn't confirmed yet. */
export function SubmitEmail({ email, isSending, onChangeEmailPress, onResendPress }: SubmitEmailProps) {
  const styles = useStyleSheet(sheet);
  const { id: kk_id = '' } = useClient().data ?? {};
  useFocusEffect(useCallback(() => trackProfileEmailConfirmShown({ kk_id }), [kk_id]));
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
          <Button color="g200" loading={isSending} onPress={onResendPress}>
            Отправить письмо еще раз
          </Button>
        </ButtonsGroup>
      </BottomBar>
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  text: { flex: 1, gap: spaces[3], paddingHorizontal: spaces[6] },
}));
