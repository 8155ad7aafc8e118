import { useEffect } from 'react';
import { View } from 'react-native';
import { useClient } from '@entities/client';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, LoaderText, useStyleSheet } from '@libs/uikit-rn';
import { saveAuthFlowScreen } from '../flow/savedAuthFlow';

const { HOME } = SCREENS.AUTH;
const PATIENCE = 1000;

/**
 * Shown instead of a screen after the sign-in while there is no customer. Returns to the start if nobody is signed
 * in after all, as when the session has ended since the last launch.
 */
export function MissingCustomer() {
  const styles = useStyleSheet(sheet);
  const { reset } = useVeltoNavigation();
  const { isFetching } = useClient();
  useEffect(() => {
    if (isFetching) return undefined;
    void saveAuthFlowScreen(HOME);
    const timer = setTimeout(() => reset({ index: 0, routes: [{ name: HOME }] }), PATIENCE);
    return () => clearTimeout(timer);
  }, [isFetching, reset]);
  return (
    <View style={styles.waiting}>
      <LoaderText />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.g100 },
}));
