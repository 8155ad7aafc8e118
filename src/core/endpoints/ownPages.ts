import { isWithin } from '@platform/web-page/origins';
import { webSite } from './defaultEndpoints';

const pagesOf = (site: string): string[] => (site ? [site, site.replace('//', '//*.')] : []);

/** Our web site, with the subdomains of its cities. Only its pages may look like a part of the app. */
export const ownPages = pagesOf(webSite);

/** Undefined if the text is no address. An address without a scheme gets that of our site. */
export function readAddress(text: string, site = webSite): string | undefined {
  const isBare = /^[\w-]+(\.[\w-]+)+(:\d+)?([/?#]|$)/.test(text);
  try {
    return new URL(isBare ? site.replace(/\/\/.*/, `//${text}`) : text).href;
  } catch {
    return undefined;
  }
}

export function whereToOpen(address: string | undefined, site = webSite): 'here' | 'browser' | 'nowhere' {
  if (!address) return 'nowhere';
  if (isWithin(pagesOf(site), address)) return 'here';
  return address.startsWith('https://') ? 'browser' : 'nowhere';
}
