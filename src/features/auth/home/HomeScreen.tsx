import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMount } from '@core/hooks';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { useWindowInsets } from '@libs/uikit-rn';
import { launchScreen } from '@platform/launch-screen';
import { useAuthAppContext } from '../flow/AuthAppProvider';
import { AuthWidget } from '../widget';
import { useAuthWidgetSettings } from './useAuthWidgetSettings';
import { useSuccessAuthRedirect } from './useSuccessAuthRedirect';

function useIsLaunchScreenGone(): boolean {
  const [isGone, setGone] = useState(false);
  useMount(() => {
    void launchScreen.hide().then(() => setGone(true));
  });
  return isGone;
}

/** Where the customer signs in or registers. */
export function HomeScreen() {
  const authParams = useAuthAppContext((flow) => flow.authParams);
  const authEvent = useAuthAppContext((flow) => flow.authEvent);
  const navigation = useVeltoNavigation();
  const { top } = useWindowInsets();
  const props = useAuthWidgetSettings({
    ...authParams,
    navigation: {
      onExit: () => navigation.goBack(),
      isFocused: () => navigation.isFocused(),
      goToMain() {
        navigation.popToTop();
        navigation.navigate(SCREENS.ROOT.MAIN_SCREEN);
      },
    },
  });
  useSuccessAuthRedirect({ authEvent });
  const isLaunchScreenGone = useIsLaunchScreenGone();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      {isLaunchScreenGone && <AuthWidget {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
