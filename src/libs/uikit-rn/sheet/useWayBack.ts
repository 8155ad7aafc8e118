import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { onBackPress } from '@platform/back-button';

export type WayBack = {
  isOpen: boolean;
  /** Returns false if it does not use the press. */
  onBack: () => boolean | void;
};

/** Android's back button, and the browser's, call `onBack` while something is open and its screen is on top. */
export function useWayBack({ isOpen, onBack }: WayBack): void {
  const navigation = useContext(NavigationContext);
  const goBack = usePersistCallback(() => (navigation?.isFocused() ?? true) && onBack() !== false);
  useEffect(() => {
    if (isOpen) return onBackPress(goBack);
    return undefined;
  }, [isOpen, goBack]);
}
