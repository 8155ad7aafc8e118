import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { usePersistCallback } from '@core/hooks';

export type WayBack = {
  isOpen: boolean;
  /** True: the way back ends here. */
  onBack: () => boolean;
};

/** While the sheet is open and no other screen covers its own, the system's way back leads to `onBack`. */
export function useWayBack({ isOpen, onBack }: WayBack): void {
  const navigation = useContext(NavigationContext);
  const goBack = usePersistCallback(() => (navigation?.isFocused() ?? true) && onBack());
  useEffect(() => {
    if (!isOpen) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', goBack);
    return () => subscription.remove();
  }, [isOpen, goBack]);
}
