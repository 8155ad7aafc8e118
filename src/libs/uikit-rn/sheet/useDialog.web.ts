import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect } from 'react';
import type { View } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import type { WayBack } from './useWayBack';

/** The open dialogs, with the top one last. */
const open: object[] = [];

/** In browsers Escape calls `onBack`, and the focus stays in the dialog until it closes. */
export function useDialog(view: RefObject<View | null>, { isOpen, onBack }: WayBack): void {
  const navigation = useContext(NavigationContext);
  const goBack = usePersistCallback(onBack);
  useEffect(() => {
    if (!isOpen) return undefined;
    const element = view.current as unknown as HTMLElement;
    const focusedBefore = document.activeElement as HTMLElement | null;
    const isOnTop = () => open.at(-1) === element && (navigation?.isFocused() ?? true);

    // On the window, not on the document: modals above the sheet handle their Escape there, and stop it.
    const closeOnEscape = ({ key }: KeyboardEvent) => key === 'Escape' && isOnTop() && goBack();
    const keepFocus = ({ target }: FocusEvent) => {
      const dialog = (target as Element).closest('[aria-modal="true"]');
      const isAbove = dialog && !open.includes(dialog);
      if (dialog !== element && !isAbove && isOnTop()) element.focus({ preventScroll: true });
    };
    open.push(element);
    if (!element.contains(focusedBefore)) element.focus({ preventScroll: true });
    window.addEventListener('keydown', closeOnEscape);
    document.addEventListener('focusin', keepFocus);
    return () => {
      open.splice(open.indexOf(element), 1);
      window.removeEventListener('keydown', closeOnEscape);
      document.removeEventListener('focusin', keepFocus);
      const isFocusLost =
        document.activeElement === document.body || element.contains(document.activeElement);
      if (isFocusLost) focusedBefore?.focus({ preventScroll: true });
    };
  }, [isOpen, view, navigation, goBack]);
}
