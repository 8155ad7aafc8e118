// A cancellation that hasn't been sent yet: the customer can undo it while its toast is visible.
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { beforeLogout } from '@entities/client';
import { ActionToastWithCancel, hideToast, showToast, type ToastOptions } from '@libs/uikit-rn';

const ORDER_CANCEL_TOAST_DELAY = 1200;
const UNDO_TIME = 5000;

/** How many toasts with "Вернуть заказ" are visible. There are briefly two when one replaces the other. */
let undoToasts = 0;
let waitingResult: Parameters<typeof showToast> | undefined;

/** Shows the result of a cancellation, once no other order can be restored any more. */
export function showCancelResult(text: string, options?: ToastOptions): void {
  if (undoToasts > 0) waitingResult = [text, options];
  else showToast(text, options);
}

function showWaitingResult(): void {
  if (undoToasts > 0 || !waitingResult) return;
  showToast(...waitingResult);
  waitingResult = undefined;
}

type ActionUndoToastProps = {
  children: string;
  onCancel?: () => void;
  /** Runs when the toast has disappeared for any reason, unless the customer has undone the cancellation. */
  actionOnToastHide?: () => void;
  buttonText?: string;
};

function ActionUndoToast({
  children,
  onCancel,
  actionOnToastHide,
  buttonText = 'Вернуть заказ',
}: ActionUndoToastProps) {
  const hideAction = useRef(actionOnToastHide);
  useEffect(() => {
    undoToasts += 1;
    return () => {
      undoToasts -= 1;
      hideAction.current?.();
      setTimeout(showWaitingResult); // the toast that replaces this one may offer the same
    };
  }, []);
  const takeBack = () => {
    hideAction.current = undefined;
    onCancel?.();
  };
  return (
    <ActionToastWithCancel cancel={onCancel || actionOnToastHide ? takeBack : undefined} label={buttonText}>
      {children}
    </ActionToastWithCancel>
  );
}

type HeldCancel = { send: () => Promise<unknown>; onTakenBack: () => void };

/**
 * Sends only once: when the toast disappears, the customer signs out, or the app goes to the background, from where
 * it may never return.
 */
export function holdCancel({ send, onTakenBack }: HeldCancel): void {
  let isToastShown = false;
  let isOver = false;
  const endWith =
    <Result,>(action: () => Result) =>
    (): Result | undefined => {
      if (isOver) return undefined;
      isOver = true;
      clearTimeout(timer);
      background.remove();
      forget();
      return action();
    };
  const sendOnce = endWith(send);
  const timer = setTimeout(() => {
    isToastShown = true;
    showToast(
      <ActionUndoToast onCancel={endWith(onTakenBack)} actionOnToastHide={() => void sendOnce()}>
        Заказ отменен
      </ActionUndoToast>,
      { duration: UNDO_TIME },
    );
  }, ORDER_CANCEL_TOAST_DELAY);
  const leave = () => {
    const sending = sendOnce();
    if (isToastShown) hideToast();
    return sending;
  };
  const forget = beforeLogout(leave);
  const background = AppState.addEventListener('change', (state) => {
    if (state === 'background') void leave();
  });
}
