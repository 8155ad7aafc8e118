import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { usePersistCallback } from '@core/hooks';

export type WayBack = {
  isOpen: boolean;
  /** Returns true if it has used the press. */
  onBack: () => boolean;
};

/** Android's back button calls `onBack` while the sheet is open and its screen is on top. */
export function useWayBack({ isOpen, onBack }: WayBack): void {
  const navigation = useContext(NavigationContext);
  const goBack = usePersistCallback(() => (navigation?.isFocused() ?? true) && onBack());
  useEffect(() => {
    if (!isOpen) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', goBack);
    return () => subscription.remove();
  }, [isOpen, goBack]);
}
