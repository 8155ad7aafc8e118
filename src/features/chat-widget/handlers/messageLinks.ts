import { Linking } from 'react-native';
import { normalizeUri } from '@core/endpoints';
import { callPhoneNumber } from '@platform/phone-calls';
import type { MessageAction } from '../api/records';

/** Texts of others must not run anything here, nor open files of this phone. */
const isHarmful = (address: string) =>
  // Browsers overlook line ends and the like, even within a word.
  /^(javascript|data|blob|file|content|intent):/i.test(address.replace(/[\s\p{Cc}]/gu, ''));

/** Opens a page in the browser, and a link to an app in that app. */
async function openWebOrDeepLink(url: string): Promise<true> {
  const address = normalizeUri(url);
  try {
    if (isHarmful(address)) throw new Error('Refused');
    await Linking.openURL(address);
  } catch (cause) {
    throw new Error('Не удалось открыть ссылку', { cause });
  }
  return true;
}

export const openMessageLink = (href: string): Promise<true> =>
  href.startsWith('tel:') ? callPhoneNumber(href.slice('tel:'.length)) : openWebOrDeepLink(href);

export const isPhoneAction = (action: MessageAction): action is MessageAction & { phone: string } =>
  action.type === 'call' && Boolean(action.phone);

/** Does what a phone can do about an action. True if that is something. */
export async function defaultMessageActionHandler(action: MessageAction): Promise<boolean> {
  if (isPhoneAction(action)) return callPhoneNumber(action.phone);
  const isLink = action.type === 'url' || action.type === 'deeplink';
  return isLink && action.url ? openWebOrDeepLink(action.url) : false;
}
