import type { ReactNode } from 'react';

export type ToastDesign = 'default' | 'base' | 'success' | 'danger';

export type ToastOptions = {
  design?: ToastDesign;
  /** How many milliseconds the toast is visible. 3000 by default. */
  duration?: number;
  /** Stays visible until it is touched or `hideToast` is called. */
  permanent?: boolean;
  /** Closes the keyboard, and blocks all touches on the screens below. */
  withBlocking?: boolean;
};

type ToastApi = {
  showToast: (child: ReactNode, options?: ToastOptions) => void;
  hideToast: () => void;
  destroyToast: () => void;
};

/** Set by `ToastController`. Toasts requested earlier are never shown. */
let api: ToastApi = { showToast() {}, hideToast() {}, destroyToast() {} };
export const setApi = (newApi: ToastApi): void => void (api = newApi);

/**
 * Shows a toast. It replaces the current one, because there is only one at a time. `child` is a text, or an element that
 * calls `useAnnouncement` with its text: Android and browsers announce every toast, but iPhones don't.
 */
export const showToast: ToastApi['showToast'] = (child, options) => api.showToast(child, options);
/** Tells the customer that something has failed. */
export const showFailure = (text = 'Что-то пошло не так, повторите позже'): void =>
  showToast(text, { design: 'danger' });

export const hideToast: ToastApi['hideToast'] = () => api.hideToast();
export const destroyToast: ToastApi['destroyToast'] = () => api.destroyToast();
