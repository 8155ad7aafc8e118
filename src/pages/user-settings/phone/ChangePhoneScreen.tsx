import { useQueryClient } from '@tanstack/react-query';
import { View } from 'react-native';
import { useClient } from '@entities/client';
import { AuthWidget } from '@features/auth';
import { SCREENS, useScreenRemoval, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { getClickhouseSubscribers } from './subscribers';
import { type ChangePhoneOptions, useChangePhoneSettings } from './useChangePhoneSettings';

/** Changes the signed-in customer's phone number, with the steps of the sign-in. */
export function ChangePhoneScreen() {
  const styles = useStyleSheet(sheet);
  const { data: client } = useClient();
  const cache = useQueryClient();
  const navigation = useVeltoNavigation();
  const close = useScreenRemoval();
  if (!client) return <View style={styles.screen} />;

  const subscribers = getClickhouseSubscribers({ kk_id: client.id });
  const showNewNumber = () => {
    void cache.invalidateQueries();
    close();
  };
  return (
    <View style={styles.screen}>
      <ChangePhone
        subscribers={{ ...subscribers, strategyPassed: [...subscribers.strategyPassed, showNewNumber] }}
        authNavigation={{
          onExit: close,
          isFocused: () => navigation.isFocused(),
          goToMain: () => navigation.navigate(SCREENS.ROOT.MAIN_SCREEN),
        }}
      />
    </View>
  );
}

type ChangePhoneProps = {
  subscribers: ChangePhoneOptions['subscribers'];
  authNavigation: ChangePhoneOptions['navigation'];
};

const ChangePhone = ({ subscribers, authNavigation }: ChangePhoneProps) => (
  <AuthWidget {...useChangePhoneSettings({ subscribers, navigation: authNavigation })} />
);

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
}));
