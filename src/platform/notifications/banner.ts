// Shows a notification in a browser, as a card on top of the page.
import type { Notice, NotificationCategory } from './types';

/**
 * Repeats the kit's colours, radii and shadows, because this folder can't import the kit. The back button at the
 * top left must stay reachable. Notifications about ongoing work can't be closed, so they leave room for it and let
 * touches through. Of several failures, only the latest is visible until it is closed.
 */
const look = `
  .notices { position: fixed; z-index: 1000; inset: 0 0 auto; display: grid; gap: 8px; max-width: 480px; margin: auto;
    padding: 8px; pointer-events: none }
  .notice { position: relative; padding: 16px 20px; border-radius: 20px; background: #fff; outline: none;
    pointer-events: auto; animation: notice-in 300ms cubic-bezier(0.2, 0, 0, 1);
    box-shadow: 0 1px 2px rgb(21 22 30 / 0.04), 0 6px 20px rgb(21 22 30 / 0.07) }
  .notice, .notice button { color: #15161e;
    font: 400 16px/22px -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif }
  .notice button { border: 0; background: none; cursor: pointer }
  .notice button:focus-visible { outline: 2px solid #3f4fd6; outline-offset: 2px }
  .notice-text { display: block; padding: 0 32px 0 0; border-radius: 8px; text-align: start }
  .notice-text * { display: block }
  .notice-text strong { font-weight: 600 }
  .notice-text span { margin-top: 4px; color: #565660 }
  .notice .notice-action { width: 100%; min-height: 44px; margin-top: 16px; border-radius: 14px; background: #15161e;
    color: #fff; font-weight: 600 }
  .notice .notice-close { position: absolute; top: 4px; right: 4px; width: 44px; height: 44px; color: #6a6a73;
    font-size: 24px }
  .notice:not(.notice-ongoing):has(~ .notice:not(.notice-ongoing)) { display: none }
  .notice-ongoing { order: -1; justify-self: center; max-width: calc(100% - 128px); padding: 8px 16px;
    border-radius: 14px; pointer-events: none; font-size: 14px; line-height: 18px }
  .notice-ongoing .notice-text { padding: 0; text-align: center }
  .notice-ongoing span { margin-top: 0 }
  .notice-progress { height: 4px; margin-top: 6px; border-radius: 2px; background: #f4f4f6; overflow: hidden }
  .notice-progress::before { content: ""; display: block; width: 40%; height: 100%; border-radius: 2px;
    background: #15161e; animation: notice-progress 1600ms ease-in-out infinite }
  @keyframes notice-in { from { opacity: 0; transform: translateY(-100%) } }
  @keyframes notice-fade { from { opacity: 0 } }
  @keyframes notice-progress { from { transform: translateX(-100%) } to { transform: translateX(250%) } }
  @media (prefers-reduced-motion) {
    .notice { animation: notice-fade 200ms }
    .notice-progress::before { width: 100%; animation: notice-fade 1600ms ease-in-out infinite alternate }
  }`;

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  fields: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const made = Object.assign(document.createElement(tag), fields);
  made.append(...children);
  return made;
}

/** The element that contains all banners. */
function getPlace(): Element {
  const place = document.querySelector('.notices');
  if (place) return place;
  const made = element('div', { className: 'notices' });
  document.head.append(element('style', {}, look));
  document.body.append(made);
  return made;
}

export const removeBanner = (id: string): void => document.getElementById(id)?.remove();

/** `onPress` receives the action of the pressed button, or nothing if the notification itself was pressed. */
export function showBanner(
  { id, title, subtitle, body, isOngoing }: Notice,
  actions: NotificationCategory['actions'],
  onPress: (action?: string) => void,
): void {
  const lines = [subtitle, body].flatMap((text) => (text ? [element('span', {}, text)] : []));
  const text = [element('strong', {}, title), ...lines];
  const close = element('button', { className: 'notice-close', onclick: () => removeBanner(id) }, '×');
  close.setAttribute('aria-label', 'Закрыть');
  const banner = element(
    'div',
    {
      id,
      className: isOngoing ? 'notice notice-ongoing' : 'notice',
      role: isOngoing ? 'status' : 'alert',
      tabIndex: -1,
    },
    isOngoing
      ? element('div', { className: 'notice-text' }, ...text)
      : element('button', { className: 'notice-text', onclick: () => onPress() }, ...text),
    ...actions.map((action) =>
      element('button', { className: 'notice-action', onclick: () => onPress(action.id) }, action.title),
    ),
    isOngoing ? element('div', { className: 'notice-progress' }) : close,
  );

  const old = document.getElementById(id);
  if (!old) {
    getPlace().append(banner);
    return;
  }
  const hadFocus = old.contains(document.activeElement);
  banner.style.animation = 'none'; // it is already on the page
  old.replaceWith(banner);
  if (hadFocus) banner.focus();
}
