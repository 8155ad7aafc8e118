import { CommonActions } from '@react-navigation/native';
import { useDeferredValue, useEffect, useState } from 'react';
import { useMount } from '@core/hooks';
import { logger } from '@core/logger';
import { useClient } from '@entities/client';
import { type GeoSelectorRouteParams, useUserGeo } from '@entities/geo';
import { SCREENS, useIsFocused, useVeltoNavigation, type VeltoNavigation } from '@libs/navigation';
import { crashReporter } from '@platform/crash-reporter';
import { monitoring } from '@platform/monitoring';
import { goToMainScreen } from '../flow/goToMainScreen';
import { type AuthEvent, saveAuthFlowScreen } from '../flow/savedAuthFlow';
import { checkIfNeedRequestPermissions } from './checkIfNeedRequestPermissions';

const { ADD_PHOTO, PERMISSIONS_REQUEST } = SCREENS.AUTH;

type PermissionState = 'unknown' | 'need' | 'noneed';

/** Stays unknown when the system cannot be asked. */
function usePermissionState(): PermissionState {
  const [state, setState] = useState<PermissionState>('unknown');
  useMount(() => {
    void checkIfNeedRequestPermissions().then((isNeeded) => setState(isNeeded ? 'need' : 'noneed'));
  });
  return state;
}

function nameCustomer(id: string): void {
  try {
    crashReporter.setUserId(id);
    monitoring.setUserId(id);
  } catch (error) {
    logger.error(
      { error, tags: ['@storage', '#auth'], event: { action: 'setUserId' } },
      'Failed crashlytics.setUserId on login',
    );
  }
}

/** Not the guarded `navigate`: what comes soon after another navigation would be dropped, and the customer left behind. */
const open = (navigation: VeltoNavigation, name: string, params?: object) =>
  navigation.dispatch(CommonActions.navigate(name, params));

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

/** Leads a customer who has signed in to what comes next. */
export function useSuccessAuthRedirect({ authEvent }: { authEvent?: AuthEvent }): void {
  const navigation = useVeltoNavigation();
  const isFocused = useIsFocused();
  // Late by one render: until then the location may still be that of whoever has signed out.
  const customerId = useDeferredValue(useClient().data?.id);
  const geo = useUserGeo(({ needGeoVerification }) => needGeoVerification);
  const permissions = usePermissionState();

  useEffect(() => {
    // The screens that this opened lie above and lead on by themselves: what becomes known late must not call the
    // customer back from them. Whoever comes back here is led on again.
    if (!isFocused) return;
    if (!authEvent || !customerId || geo === 'unknown' || permissions === 'unknown') return;
    nameCustomer(customerId);
    const onFinish = () => leadOn(navigation, authEvent, permissions);
    const selector: GeoSelectorRouteParams = { clientId: customerId, onFinish };
    if (geo === 'need') open(navigation, SCREENS.GEO.SELECTOR_FULL_SCREEN, selector);
    else onFinish();
  }, [isFocused, authEvent, customerId, geo, permissions, navigation]);
}
