import type { AlertContent } from './alertContent';

/** Browsers label the buttons themselves. */
export function showAlert({
  title,
  message,
  onPressPositiveButton,
  onPressNegativeButton,
}: AlertContent): void {
  // oxlint-disable-next-line no-alert -- this is the browser's own alert
  const isAgreed = window.confirm([title, message].filter(Boolean).join('\n\n'));
  if (isAgreed) onPressPositiveButton?.();
  else onPressNegativeButton?.();
}
