import { useEffect } from 'react';
import { type ScreenProps, SCREENS } from '@libs/navigation';
import { saveAuthFlowScreen } from '../flow/savedAuthFlow';

const { HOME } = SCREENS.AUTH;
const PATIENCE = 1000;

/** Returns to the start if nobody is signed in after all. Waits a moment in case the customer is still loading. */
export function useReturnWithoutCustomer(isMissing: boolean, navigation: ScreenProps['navigation']): void {
  useEffect(() => {
    if (!isMissing) return undefined;
    void saveAuthFlowScreen(HOME);
    const timer = setTimeout(() => navigation.reset({ index: 0, routes: [{ name: HOME }] }), PATIENCE);
    return () => clearTimeout(timer);
  }, [isMissing, navigation]);
}
