import { beforeEach, vi } from 'vitest';
import { setApi } from '@libs/uikit-rn/toast/toastApi';

/**
 * For component tests: call it at the top of a file. Toasts aren't drawn there, so the returned mock receives them.
 */
export function spyOnToasts() {
  const showToast = vi.fn();
  beforeEach(() => setApi({ showToast: showToast.mockClear(), hideToast() {}, destroyToast() {} }));
  return showToast;
}
