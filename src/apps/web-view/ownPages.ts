import { webSite } from '@core/endpoints';
import { isWithin } from '@platform/web-page';

const pagesOf = (site: string): string[] => (site ? [site, site.replace('//', '//*.')] : []);

/** A title above a page vouches for it, and links from anywhere lead here: only our own site shows, and each city's. */
export const ownPages = pagesOf(webSite);

/** Gives nothing for a text that is no address. One without a scheme takes that of our site. */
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
