import { isWithin } from '@platform/web-page/origins';
import { webSite } from './defaultEndpoints';

const pagesOf = (site: string): string[] => (site ? [site, site.replace('//', '//*.')] : []);

/** Our website, including the subdomains of its cities. Only its pages may look like part of the app. */
export const ownPages = pagesOf(webSite);

/** Returns undefined if the text is no valid address. If it has no scheme, it gets that of our website. */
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
