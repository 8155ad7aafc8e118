import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect } from 'react';
import type { View } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import type { WayBack } from './useWayBack';

/** Those that are open, the upper ones last. */
const open: object[] = [];

/** A browser's part: Escape leads to `onBack`, and the keyboard stays in the dialog until it closes. */
export function useDialog(view: RefObject<View | null>, { isOpen, onBack }: WayBack): void {
  const navigation = useContext(NavigationContext);
  const goBack = usePersistCallback(onBack);
  useEffect(() => {
    if (!isOpen) return undefined;
    const element = view.current as unknown as HTMLElement;
    const focusedBefore = document.activeElement as HTMLElement | null;
    const isOnTop = () => open.at(-1) === element && (navigation?.isFocused() ?? true);

    // Not on the document: system modals above the sheet keep their Escape from going further.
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
