import { useEffect } from 'react';
import { BackHandler, Platform } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { useIsFocused } from '@libs/navigation';

type Options = { showEditTitlePage: boolean; goBackToOrderScreen: () => void };

/**
 * Android's back button returns to the order, wherever the summary was opened from. The title editor handles the
 * button itself.
 */
export function useBackHardwareButton({ showEditTitlePage, goBackToOrderScreen }: Options): void {
  const isFocused = useIsFocused();
  const isActive = Platform.OS === 'android' && isFocused && !showEditTitlePage;
  const goBack = usePersistCallback(() => {
    goBackToOrderScreen();
    return true;
  });
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', goBack);
    return () => subscription.remove();
  }, [isActive, goBack]);
}
