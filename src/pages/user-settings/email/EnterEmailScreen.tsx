import { useContext } from 'react';
import { View } from 'react-native';
import { USER_SETTINGS_SCREENS, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { BackButton } from '../components';
import { CloseSheetContext } from './CloseSheetContext';
import { EnterEmail } from './EnterEmail';

const { ENTER_EMAIL } = USER_SETTINGS_SCREENS;

type EnterEmailParams = { email?: string };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [ENTER_EMAIL]: EnterEmailParams;
  }
}

/** Replaces an address that the customer hasn't confirmed. */
export function EnterEmailScreen() {
  const styles = useStyleSheet(sheet);
  const { email } = useVeltoRoute<typeof ENTER_EMAIL>().params;
  return (
    <View style={styles.screen}>
      <View style={styles.back}>
        <BackButton />
      </View>
      <EnterEmail
        email={email}
        screenTitle="Электронная почта"
        onEmailEnter={useContext(CloseSheetContext)}
      />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  back: { paddingHorizontal: spaces[6] },
}));
