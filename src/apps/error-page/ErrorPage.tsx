import { View } from 'react-native';
import { SCREENS, useVeltoRoute } from '@libs/navigation';
import { Button, TOKENS, UnknownError } from '@libs/uikit-rn';

export type ErrorPageParams = { errorHandler?: () => void } | undefined;

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    error: ErrorPageParams;
  }
}

/** Shown when the app's start has failed. `errorHandler` tries again. */
export function ErrorPage() {
  const { params } = useVeltoRoute<typeof SCREENS.ROOT.ERROR_SCREEN>();
  return (
    <View style={{ flex: 1, marginHorizontal: TOKENS.spaces[6] }}>
      <UnknownError>
        <Button color="error500" onPress={() => params?.errorHandler?.()}>
          Попробовать еще раз
        </Button>
      </UnknownError>
    </View>
  );
}
