import type { QueryClient } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTakesTaps } from '@core/hooks';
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
import {
  trackProfileDeleteProfileClicked,
  trackProfileDeleteProfileConfirmed,
  trackProfileLogoutClicked,
  trackProfileLogoutConfirmed,
} from '../trackers';

type ActionButtonProps = { clientId: string; style?: StyleProp<ViewStyle> };

/**
 * Signing out and deleting the account both lead to the sign-in, which the main screen opens as soon as nobody is
 * signed in.
 */
export function ActionButtons({ clientId, style }: ActionButtonProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={[styles.buttons, style]}>
      <DeleteActionButton clientId={clientId} />
      <LogoutActionButton clientId={clientId} />
    </View>
  );
}

async function forgetCustomer(cache: QueryClient, customerId?: string): Promise<void> {
  await clearIntercomChatData(cache);
  if (customerId) await forgetUnsentMessages(customerId);
}

function DeleteActionButton({ clientId: kk_id, style }: ActionButtonProps) {
  const { veltoBrand } = useTheme().colors;
  const [isAsking, setIsAsking] = useState(false);
  const { mutate: deleteClient, isPending } = useDeleteClient(forgetCustomer);
  return (
    <>
      <Button
        size="m"
        color="g200"
        testID="delete_profile_button"
        trailing={<Icon24Trash color={veltoBrand} />}
        loading={isPending}
        style={style}
        onPress={() => {
          trackProfileDeleteProfileClicked({ kk_id });
          setIsAsking(true);
        }}
      >
        Удалить профиль
      </Button>
      <DeleteProfilePopup
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onDeletePress={() => {
          trackProfileDeleteProfileConfirmed({ kk_id });
          setIsAsking(false);
          deleteClient();
        }}
      />
    </>
  );
}

function LogoutActionButton({ clientId: kk_id, style }: ActionButtonProps) {
  const { g500 } = useTheme().colors;
  const [isAsking, setIsAsking] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const logout = useLogout(clearIntercomChatData);
  const leave = async () => {
    setIsLeaving(true);
    await logout().catch(() => showFailure());
    setIsLeaving(false);
  };
  return (
    <>
      <Button
        size="m"
        color="g200"
        testID="logout_profile_button"
        trailing={<Icon24Logout color={g500} />}
        loading={isLeaving}
        style={style}
        onPress={() => {
          trackProfileLogoutClicked({ kk_id });
          setIsAsking(true);
        }}
      >
        Выйти
      </Button>
      <LogoutPopup
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onLogoutPress={() => {
          trackProfileLogoutConfirmed({ kk_id });
          setIsAsking(false);
          void leave();
        }}
      />
    </>
  );
}

type PopupProps = { visible: boolean; onClose: () => void };

const DeleteProfilePopup = ({ onDeletePress, ...popup }: PopupProps & { onDeletePress: () => void }) => (
  <Confirmation
    {...popup}
    testID="delete_account_modal"
    question="Хотите удалить профиль?"
    explanation={'Вы\u00A0потеряете историю заказов и\u00A0контакты специалистов.'}
    confirm="Удалить профиль"
    confirmDisabled={!useTakesTaps(popup.visible)} // the button that opened this is in the same place
    stay="Отмена"
    onConfirm={onDeletePress}
  />
);

const LogoutPopup = ({ onLogoutPress, ...popup }: PopupProps & { onLogoutPress: () => void }) => (
  <Confirmation
    {...popup}
    question="Выйти из профиля?"
    confirm="Выйти"
    stay="Остаться"
    onConfirm={onLogoutPress}
  />
);

type ConfirmationProps = PopupProps & {
  testID?: string;
  question: string;
  explanation?: ReactNode;
  confirm: string;
  confirmDisabled?: boolean;
  stay: string;
  onConfirm: () => void;
};

function Confirmation({
  visible,
  onClose,
  testID,
  question,
  explanation,
  confirm,
  confirmDisabled,
  stay,
  onConfirm,
}: ConfirmationProps) {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  useEffect(() => {
    if (visible) Keyboard.dismiss(); // a typed name is saved when its field is left, which would be too late afterwards
  }, [visible]);
  return (
    <Popup
      fullScreen
      aria-label={question}
      testID={testID}
      visible={visible}
      insetsBottom={Math.max(bottom, 16) + 1}
      onClose={onClose}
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
        <Button color="g200" disabled={confirmDisabled} onPress={onConfirm}>
          {confirm}
        </Button>
        <Button color="veltoBrand" onPress={onClose}>
          {stay}
        </Button>
      </ButtonsGroup>
    </Popup>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  buttons: { gap: spaces[3], marginTop: 'auto' },
  question: { marginBottom: spaces[6] },
  explanation: { marginTop: -spaces[3], marginBottom: spaces[6] },
}));
