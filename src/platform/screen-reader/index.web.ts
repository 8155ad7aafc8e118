import type { ScreenReader } from './types';

/** Long enough for a screen reader to notice the text. */
const SAYING_MS = 1000;

export const screenReader: ScreenReader = {
  say(text) {
    const alert = document.createElement('div');
    alert.setAttribute('role', 'alert');
    alert.setAttribute('aria-live', 'polite');
    alert.style.cssText = 'position: absolute; clip-path: inset(50%)';
    alert.textContent = text;
    document.body.append(alert);
    setTimeout(() => alert.remove(), SAYING_MS);
  },
  goTo: (view) => view.focus(),
};
