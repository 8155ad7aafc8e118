import { CommonActions } from '@react-navigation/native';
import { useDeferredValue, useEffect, useState } from 'react';
import { useMount } from '@core/hooks';
import { attempt } from '@core/logger';
import { useClient } from '@entities/client';
import { useUserGeo } from '@entities/geo';
import {
  type GivenParams,
  type RouteName,
  SCREENS,
  useIsFocused,
  useVeltoNavigation,
  type VeltoNavigation,
} from '@libs/navigation';
import { crashReporter } from '@platform/crash-reporter';
import { monitoring } from '@platform/monitoring';
import { goToMainScreen } from '../flow/goToMainScreen';
import { type AuthEvent, saveAuthFlowScreen } from '../flow/savedAuthFlow';
import { checkIfNeedRequestPermissions } from './checkIfNeedRequestPermissions';

const { ADD_PHOTO, PERMISSIONS_REQUEST } = SCREENS.AUTH;

type PermissionState = 'unknown' | 'need' | 'noneed';

/** Stays unknown if the system can't be asked. */
function usePermissionState(): PermissionState {
  const [state, setState] = useState<PermissionState>('unknown');
  useMount(() => {
    void checkIfNeedRequestPermissions().then((isNeeded) => setState(isNeeded ? 'need' : 'noneed'));
  });
  return state;
}

const nameCustomer = (id: string) =>
  attempt(
    () => {
      crashReporter.setUserId(id);
      monitoring.setUserId(id);
    },
    { tags: ['@storage', '#auth'], event: { action: 'setUserId' } },
    'Failed crashlytics.setUserId on login',
  );

/**
 * Doesn't use the guarded `navigate`, which ignores calls soon after another one: the customer would be stuck here.
 */
const open = <Name extends RouteName>(
  navigation: VeltoNavigation,
  name: Name,
  ...[params]: GivenParams<Name>
) => navigation.dispatch(CommonActions.navigate(name, params));

function leadOn(navigation: VeltoNavigation, authEvent: AuthEvent, permissions: PermissionState): void {
  const isNew = authEvent === 'registration';
  if (!isNew && permissions === 'noneed') {
    goToMainScreen(navigation);
    return;
  }
  const next = isNew ? ADD_PHOTO : PERMISSIONS_REQUEST;
  open(navigation, next);
  void saveAuthFlowScreen(next);
}

/** Opens the next screen for a customer who has signed in. */
export function useSuccessAuthRedirect({ authEvent }: { authEvent?: AuthEvent }): void {
  const navigation = useVeltoNavigation();
  const isFocused = useIsFocused();
  // Deferred by one render, because until then the location may still be that of a customer who has signed out.
  const customerId = useDeferredValue(useClient().data?.id);
  const geo = useUserGeo(({ needGeoVerification }) => needGeoVerification);
  const permissions = usePermissionState();

  useEffect(() => {
    // The screens opened here continue by themselves, so data that loads later must not pull the customer back from
    // them. A customer who returns here is sent on again.
    if (!isFocused) return;
    if (!authEvent || !customerId || geo === 'unknown' || permissions === 'unknown') return;
    void nameCustomer(customerId);
    const onFinish = () => leadOn(navigation, authEvent, permissions);
    if (geo === 'need')
      open(navigation, SCREENS.GEO.SELECTOR_FULL_SCREEN, { clientId: customerId, onFinish });
    else onFinish();
  }, [isFocused, authEvent, customerId, geo, permissions, navigation]);
}
