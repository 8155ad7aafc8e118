import type { QueryClient } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { useDeleteClient, useLogout } from '@entities/client';
import { clearIntercomChatData } from '@entities/support';
import { forgetUnsentMessages } from '@features/chat-widget';
import {
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Icon24Logout,
  Icon24Trash,
  Popup,
  showFailure,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';

async function forgetCustomer(cache: QueryClient, customerId?: string): Promise<void> {
  await clearIntercomChatData(cache);
  if (customerId) await forgetUnsentMessages(customerId);
}

/**
 * Signing out and deleting the account both lead to the sign-in, which the main screen opens as soon as nobody is
 * signed in.
 */
export function ActionButtons({ clientId: kk_id }: { clientId: string }) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const logout = useLogout(clearIntercomChatData);
  const [isLeaving, setIsLeaving] = useState(false);
  const { mutate: deleteClient, isPending } = useDeleteClient(forgetCustomer);
  const leave = async () => {
    setIsLeaving(true);
    await logout().catch(() => showFailure());
    setIsLeaving(false);
  };
  return (
    <View style={styles.buttons}>
      <WithConfirmation
        event="delete_profile"
        testID="delete_profile_button"
        questionTestID="delete_account_modal"
        kk_id={kk_id}
        title="Удалить профиль"
        icon={<Icon24Trash color={colors.veltoBrand} />}
        isBusy={isPending}
        question="Хотите удалить профиль?"
        explanation={'Вы\u00A0потеряете историю заказов и\u00A0контакты специалистов.'}
        stay="Отмена"
        onConfirm={() => deleteClient()}
      />
      <WithConfirmation
        event="logout"
        testID="logout_profile_button"
        kk_id={kk_id}
        title="Выйти"
        icon={<Icon24Logout color={colors.g500} />}
        isBusy={isLeaving}
        question="Выйти из профиля?"
        stay="Остаться"
        onConfirm={() => void leave()}
      />
    </View>
  );
}

type WithConfirmationProps = {
  /** The common prefix of the event names. */
  event: string;
  testID: string;
  questionTestID?: string;
  kk_id: string;
  title: string;
  icon: ReactNode;
  isBusy: boolean;
  question: string;
  explanation?: string;
  stay: string;
  onConfirm: () => void;
};

function WithConfirmation({
  event,
  testID,
  questionTestID,
  kk_id,
  title,
  icon,
  isBusy,
  question,
  explanation,
  stay,
  onConfirm,
}: WithConfirmationProps) {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  return (
    <>
      <Button
        size="m"
        color="g200"
        testID={testID}
        trailing={icon}
        loading={isBusy}
        onPress={() => {
          registerEvent(`profile_${event}_clicked`, { kk_id });
          setIsAsking(true);
        }}
      >
        {title}
      </Button>
      <Popup
        fullScreen
        aria-label={question}
        testID={questionTestID}
        visible={isAsking}
        insetsBottom={Math.max(bottom, 16) + 1}
        onClose={close}
      >
        <DeprecatedHeading size="m" style={styles.question}>
          {question}
        </DeprecatedHeading>
        {explanation && (
          <DeprecatedTypography size="l" style={styles.explanation}>
            {explanation}
          </DeprecatedTypography>
        )}
        <ButtonsGroup flexDirection="column">
          <Button
            color="g200"
            onPress={() => {
              registerEvent(`profile_${event}_confirmed`, { kk_id });
              close();
              onConfirm();
            }}
          >
            {title}
          </Button>
          <Button color="veltoBrand" onPress={close}>
            {stay}
          </Button>
        </ButtonsGroup>
      </Popup>
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  buttons: { gap: spaces[3], marginTop: 'auto' },
  question: { marginBottom: spaces[6] },
  explanation: { marginTop: -spaces[3], marginBottom: spaces[6] },
}));
