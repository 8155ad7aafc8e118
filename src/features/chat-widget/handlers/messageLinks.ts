import { Linking } from 'react-native';
import { normalizeUri } from '@core/endpoints';
import { callPhoneNumber } from '@platform/phone-calls';
import { isPhoneAction, type MessageAction } from '../core';

/** Messages from other people must not be able to run code or open files on this phone. */
const isHarmful = (address: string) =>
  // Browsers ignore line breaks and similar characters, even inside a word.
  /^(javascript|data|blob|file|content|intent):/i.test(address.replace(/[\s\p{Cc}]/gu, ''));

/** Opens a web page in the browser, and an app link in its app. */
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

/** Handles an action with the phone's own features. Returns true if that was possible. */
export async function defaultMessageActionHandler(action: MessageAction): Promise<boolean> {
  if (isPhoneAction(action)) return callPhoneNumber(action.phone);
  const isLink = action.type === 'url' || action.type === 'deeplink';
  return isLink && action.url ? openWebOrDeepLink(action.url) : false;
}
