import { Linking } from 'react-native';
import { showFailure } from '../toast/toastApi';

/** The texts come from a server, so their links may only open web pages, emails, calls and this app. */
const isHarmless = (address: string) => /^(https?|mailto|tel|rarazavi):/i.test(address);

export function openTextLink(address: string): void {
  if (!isHarmless(address)) return;
  Linking.openURL(address).catch(() => showFailure('Не удалось открыть ссылку'));
}
