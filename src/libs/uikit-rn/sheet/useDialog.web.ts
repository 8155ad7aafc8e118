import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useInsertionEffect, useRef } from 'react';
import type { View } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { useWayBack, type WayBack } from './useWayBack';

/** The open dialogs, from bottom to top. */
const open: HTMLElement[] = [];

/** The focused button may have been removed or disabled. The focus then returns to the top dialog. */
export function recoverFocus(): void {
  if (document.activeElement === document.body) open.at(-1)?.focus({ preventScroll: true });
}

/** Without a frame for people who didn't see one before: browsers draw it after any key, such as Enter in a field. */
function returnFocus(element: HTMLElement, hadFrame: boolean): void {
  element.focus({ preventScroll: true });
  if (hadFrame || document.activeElement !== element) return;
  element.style.outline = 'none';
  element.addEventListener('blur', () => void (element.style.outline = ''), { once: true });
}

/** Names a dialog after its first heading, which may appear later, unless it already has a name. */
function nameByHeading(dialog: HTMLElement): () => void {
  const search = new MutationObserver(name);
  function name() {
    const title = dialog.querySelector('h1, h2, h3, h4, h5, h6, [role="heading"]')?.textContent.trim();
    if (!title) return;
    dialog.ariaLabel = title;
    search.disconnect();
  }
  if (!dialog.ariaLabel) {
    search.observe(dialog, { childList: true, subtree: true, characterData: true });
    name();
  }
  return () => search.disconnect();
}

/**
 * In browsers, Escape also calls `onBack`, and the focus stays in the dialog until it closes. Several open dialogs
 * can all be modal.
 */
export function useDialog(view: RefObject<View | null>, { isOpen, onBack }: WayBack): boolean {
  useWayBack({ isOpen, onBack });
  const navigation = useContext(NavigationContext);
  const goBack = usePersistCallback(onBack);
  const opener = useRef<HTMLElement>(null);
  const hadFrame = useRef(false);
  // Runs before a field in the dialog can take the focus.
  useInsertionEffect(() => {
    if (!isOpen) return;
    const element = document.activeElement as HTMLElement | null;
    opener.current = element;
    hadFrame.current = element !== null && element.matches(':focus-visible') && element.style.outline === '';
  }, [isOpen]);
  useEffect(() => {
    if (!isOpen) return undefined;
    const element = view.current as unknown as HTMLElement;
    const focusedBefore = opener.current;
    const isOnTop = () => open.at(-1) === element && (navigation?.isFocused() ?? true);

    /** Modals above the sheet manage the focus and the Escape key themselves. */
    const isInModal = (target: EventTarget | null) => {
      const dialog = (target as Element).closest<HTMLElement>('[aria-modal="true"]');
      return dialog !== null && !open.includes(dialog);
    };

    const closeOnEscape = ({ key, target }: KeyboardEvent) => {
      if (key === 'Escape' && isOnTop() && !isInModal(target)) goBack();
    };
    const keepFocus = ({ target }: FocusEvent) => {
      if (isOnTop() && !isInModal(target) && !element.contains(target as Element))
        element.focus({ preventScroll: true });
    };
    open.push(element);
    const stopNaming = nameByHeading(element);
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    window.addEventListener('keydown', closeOnEscape, true); // text fields stop the propagation of their key events
    document.addEventListener('focusin', keepFocus);
    return () => {
      stopNaming();
      open.splice(open.indexOf(element), 1);
      window.removeEventListener('keydown', closeOnEscape, true);
      document.removeEventListener('focusin', keepFocus);
      const isFocusLost =
        document.activeElement === document.body || element.contains(document.activeElement);
      if (isFocusLost && focusedBefore) returnFocus(focusedBefore, hadFrame.current);
    };
  }, [isOpen, view, navigation, goBack]);
  return false;
}
