import { Linking } from 'react-native';
import { showToast } from '../toast/toastApi';

/** The texts come from a server: what they may open is a page, a letter, a call or a place in this app. */
const isHarmless = (address: string) => /^(https?|mailto|tel|rarazavi):/i.test(address);

export function openTextLink(address: string): void {
  if (!isHarmless(address)) return;
  Linking.openURL(address).catch(() => showToast('Не удалось открыть ссылку', { design: 'danger' }));
}
