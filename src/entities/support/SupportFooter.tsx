import { Alert } from 'react-native';
import { callCentrePhone } from '@core/endpoints';
import { useUserGeo } from '@entities/geo';
import {
  Button,
  ButtonsGroup,
  createStyleSheet,
  Divider,
  showFailure,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { callPhoneNumber } from '@platform/phone-calls';

/** An action that the server offers as a button. The app recognises four of the IDs. */
export type SupportAction = { id: string; text: string };

type SupportFooterProps = {
  actions: readonly SupportAction[];
  navigateToChat: () => void;
  navigateToTolm: () => void;
  navigateToBackoffice: () => void;
  additionalBottomOffset?: number;
};

export function SupportFooter({
  actions,
  navigateToChat,
  navigateToTolm,
  navigateToBackoffice,
  additionalBottomOffset = 0,
}: SupportFooterProps) {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const phone = useUserGeo(({ geoCity }) => geoCity?.callcenterPhone) ?? callCentrePhone;
  const deeds: Partial<Record<string, () => void>> = {
    CALL_CENTER: () => void callPhoneNumber(phone).catch(({ message }: Error) => showFailure(message)),
    SUPPORT_CHAT: navigateToChat,
    CREATE_ORDER: navigateToTolm,
    DOWNLOAD_BO_APP: navigateToBackoffice,
  };
  return (
    <>
      <Divider />
      <ButtonsGroup
        flexDirection="column"
        style={[styles.buttons, { paddingBottom: Math.max(bottom, 16) + additionalBottomOffset }]}
      >
        {actions.map(({ id, text }) => (
          <Button
            key={`${id} ${text}`}
            fullWidth
            color={id === 'CREATE_ORDER' ? 'veltoBrand' : 'g200'}
            onPress={deeds[id] ?? (() => Alert.alert('Не реализовано'))}
          >
            {text}
          </Button>
        ))}
      </ButtonsGroup>
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  buttons: { paddingTop: spaces[4], paddingHorizontal: spaces[6] },
}));
