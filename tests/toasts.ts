import { beforeEach, vi } from 'vitest';
import { setApi } from '@libs/uikit-rn/toast/toastApi';

/** For component tests, at the top of a file: is told of every toast, since nothing draws them there. */
export function spyOnToasts() {
  const showToast = vi.fn();
  beforeEach(() => setApi({ showToast: showToast.mockClear(), hideToast() {}, destroyToast() {} }));
  return showToast;
}
