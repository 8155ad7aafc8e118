// A cancel that is not sent yet: the customer may take it back for as long as its toast stands.
import { type ReactNode, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { beforeLogout } from '@entities/client';
import { ActionToastWithCancel, hideToast, showToast, type ToastOptions } from '@libs/uikit-rn';

const ORDER_CANCEL_TOAST_DELAY = 1200;
const UNDO_TIME = 5000;

/** How many toasts with "Вернуть заказ" stand: two for a moment, when one replaces the other. */
let undoToasts = 0;
let waitingResult: Parameters<typeof showToast> | undefined;

/** Tells how a cancel has ended, once no other order can be taken back any more. */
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
  children: ReactNode;
  onCancel?: () => void;
  /** Runs when the toast has gone, however that came, unless the customer has taken it back. */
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
      setTimeout(showWaitingResult); // the toast that takes this one's place may offer the same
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
 * Sends once: when the toast has gone, the customer signs out, or the app goes to the background, from where it may never
 * come back.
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
