import { View } from 'react-native';
import { SCREENS, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, TryAgain, useStyleSheet } from '@libs/uikit-rn';

export type ErrorPageParams = { errorHandler?: () => void } | undefined;

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.ERROR_SCREEN]: ErrorPageParams;
  }
}

/** Shown when the app fails to start. `errorHandler` retries. */
export function ErrorPage() {
  const styles = useStyleSheet(sheet);
  const { params } = useVeltoRoute<typeof SCREENS.ROOT.ERROR_SCREEN>();
  return (
    <View style={styles.page}>
      <TryAgain onPress={() => params?.errorHandler?.()} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  page: { flex: 1, marginHorizontal: spaces[6] },
}));
