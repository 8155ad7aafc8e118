import { useEffect } from 'react';
import { View } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { SCREENS, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, TryAgain, useStyleSheet } from '@libs/uikit-rn';
import { onOnline } from '@platform/network';

export type ErrorPageParams = { errorHandler?: () => void } | undefined;

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.ERROR_SCREEN]: ErrorPageParams;
  }
}

/** Shown when the app fails to start. `errorHandler` retries, also by itself when the network comes back. */
export function ErrorPage() {
  const styles = useStyleSheet(sheet);
  const { params } = useVeltoRoute<typeof SCREENS.ROOT.ERROR_SCREEN>();
  const retry = usePersistCallback(() => params?.errorHandler?.());
  useEffect(() => onOnline(retry), [retry]);
  return (
    <View style={styles.page}>
      <TryAgain onPress={retry} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  page: { flex: 1, marginHorizontal: spaces[6] },
}));
