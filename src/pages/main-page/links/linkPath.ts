// Converts an external link into a path of the app, as `linkRoutes.ts` reads it. Other apps can send any text.
import { shortLinks, whereToOpen } from '@core/endpoints';

/** Removes the app's scheme, but keeps the slash at the start of the path. */
export const removeAppPrefix = (text: string): string => text.replace('rarazavi:/', '');

/** The part of a short link after its base address. Empty for all other links. */
export const getHashFromDeeplink = (url: string): string =>
  shortLinks && url.startsWith(shortLinks) ? url.slice(shortLinks.length) : '';

export function getProfilePath(url: string): string | null {
  const [, id, rest = ''] = /^.*?profile\/([A-Za-z\d]*)(.*)/s.exec(url) ?? [];
  if (!id) return null;
  // Reviews are written on the website.
  return rest.startsWith('/reviews/add')
    ? `/webview?title=Отзыв&url=${url}`
    : `/specialist?specialistId=${id}`;
}

function getPathInQuery(url: string): string | null {
  const [link, another] = new URLSearchParams(url.split('?').slice(1).join('?')).getAll('dpl');
  return link && another === undefined ? removeAppPrefix(link) : null;
}

/** The server has to resolve short links and pages of our website. */
type LinkTarget = { kind: 'path'; path: string | null } | { kind: 'short'; hash: string } | { kind: 'site' };

export function readLink(url: string): LinkTarget {
  if (url.startsWith('rarazavi')) return toPath(removeAppPrefix(url));
  if (url.includes('dpl')) return toPath(getPathInQuery(url));
  if (url.includes('profile')) return toPath(getProfilePath(url));
  const hash = getHashFromDeeplink(url);
  if (hash) return { kind: 'short', hash };
  return whereToOpen(url) === 'here' ? { kind: 'site' } : toPath(null);
}

/** Anything that doesn't start with a slash leads nowhere. */
const toPath = (path: string | null): LinkTarget => ({
  kind: 'path',
  path: path?.startsWith('/') ? path : null,
});
