import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { onBackPress } from '@platform/back-button';

export type WayBack = {
  isOpen: boolean;
  /** Returns false if it doesn't handle the press. */
  onBack: () => boolean | void;
};

/** While something is open and its screen is on top, the back button of Android or the browser calls `onBack`. */
export function useWayBack({ isOpen, onBack }: WayBack): void {
  const navigation = useContext(NavigationContext);
  const goBack = usePersistCallback(() => (navigation?.isFocused() ?? true) && onBack() !== false);
  useEffect(() => {
    if (isOpen) return onBackPress(goBack);
    return undefined;
  }, [isOpen, goBack]);
}
