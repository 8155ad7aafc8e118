import type { ReactNode } from 'react';

export type ToastDesign = 'default' | 'base' | 'success' | 'danger';

export type ToastOptions = {
  design?: ToastDesign;
  /** Milliseconds from its appearance until it leaves by itself: 3000 when absent. */
  duration?: number;
  /** Leaves only when touched, or when asked to. */
  permanent?: boolean;
  /** Closes the keyboard, and keeps every touch from the screens below. */
  withBlocking?: boolean;
};

type ToastApi = {
  showToast: (child: ReactNode, options?: ToastOptions) => void;
  hideToast: () => void;
  destroyToast: () => void;
};

/** Bound by `ToastController`. Until then a call does nothing, then or later. */
let api: ToastApi = { showToast() {}, hideToast() {}, destroyToast() {} };
export const setApi = (newApi: ToastApi): void => void (api = newApi);

/** Shows the one toast of the app, in place of the one that is shown. */
export const showToast: ToastApi['showToast'] = (child, options) => api.showToast(child, options);
export const hideToast: ToastApi['hideToast'] = () => api.hideToast();
export const destroyToast: ToastApi['destroyToast'] = () => api.destroyToast();
