// Turns a link from outside into a path of the app, as `linkRoutes.ts` reads them. Other apps can send any text.
import { shortLinks, whereToOpen } from '@core/endpoints';

/** Cuts the app's scheme, and leaves the slash that a path begins with. */
export const removeAppPrefix = (text: string): string => text.replace('rarazavi:/', '');

/** What follows the address of short links. Empty for all other links. */
export const getHashFromDeeplink = (url: string): string =>
  shortLinks && url.startsWith(shortLinks) ? url.slice(shortLinks.length) : '';

export function getProfilePath(url: string): string | null {
  const [, id, rest = ''] = /^.*?profile\/([A-Za-z\d]*)(.*)/s.exec(url) ?? [];
  if (!id) return null;
  // A review is written on the web site.
  return rest.startsWith('/reviews/add')
    ? `/webview?title=Отзыв&url=${url}`
    : `/specialist?specialistId=${id}`;
}

function getPathInQuery(url: string): string | null {
  const [link, another] = new URLSearchParams(url.split('?').slice(1).join('?')).getAll('dpl');
  return link && another === undefined ? removeAppPrefix(link) : null;
}

/** The server has to say where short links and pages of our site lead. */
type LinkTarget = { kind: 'path'; path: string | null } | { kind: 'short'; hash: string } | { kind: 'site' };

export function readLink(url: string): LinkTarget {
  if (url.startsWith('rarazavi')) return toPath(removeAppPrefix(url));
  if (url.includes('dpl')) return toPath(getPathInQuery(url));
  if (url.includes('profile')) return toPath(getProfilePath(url));
  const hash = getHashFromDeeplink(url);
  if (hash) return { kind: 'short', hash };
  return whereToOpen(url) === 'here' ? { kind: 'site' } : toPath(null);
}

/** Whatever does not begin with a slash leads nowhere. */
const toPath = (path: string | null): LinkTarget => ({
  kind: 'path',
  path: path?.startsWith('/') ? path : null,
});
