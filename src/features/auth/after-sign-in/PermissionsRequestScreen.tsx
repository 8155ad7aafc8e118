import { useCallback } from 'react';
import { useInvokeOnce } from '@core/hooks';
import { useClient } from '@entities/client';
import {
  PermissionsRequestComponent,
  setNotificationPermissionsRequested,
  trackPagePermissionsRequestShown,
} from '@entities/notifications';
import {
  type ScreenProps,
  SCREENS,
  stay,
  useCustomHardwareBackButtonHandler,
  useFocusEffect,
} from '@libs/navigation';
import { useAuthAppContext } from '../flow/AuthAppProvider';
import { goToMainScreen } from '../flow/goToMainScreen';
import { saveAuthFlowScreen } from '../flow/savedAuthFlow';
import { MissingCustomer } from './MissingCustomer';

const { MICRO_PROFILE } = SCREENS.AUTH;

/** Asks for permissions after signing in. A new customer can go back to the photo, and continues to the profile. */
export function PermissionsRequestScreen({ navigation }: ScreenProps) {
  const { data: customer } = useClient();
  const isNew = useAuthAppContext(({ authEvent }) => authEvent === 'registration');
  const authType = useAuthAppContext(({ authStrategyType }) => authStrategyType);
  useFocusEffect(
    useCallback(() => {
      void setNotificationPermissionsRequested();
      trackPagePermissionsRequestShown(authType);
    }, [authType]),
  );
  // The screen below is the completed sign-in, where there is nothing left to do.
  useCustomHardwareBackButtonHandler({ isFocused: () => !isNew && navigation.isFocused() }, stay);

  const goOn = useInvokeOnce(() => {
    if (!isNew) return goToMainScreen(navigation);
    navigation.replace(MICRO_PROFILE);
    void saveAuthFlowScreen(MICRO_PROFILE);
  });
  if (!customer) return <MissingCustomer />;
  return (
    <PermissionsRequestComponent
      // After a restart there is no screen below.
      hasBackButton={isNew && navigation.canGoBack()}
      onBackPressed={() => navigation.goBack()}
      onSuccess={goOn}
    />
  );
}
