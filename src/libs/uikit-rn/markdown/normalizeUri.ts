/** Adds a missing scheme. With `https` it also upgrades addresses that begin with `http`. */
export function normalizeUri(uri: string, scheme = 'https'): string {
  if (uri.startsWith('//')) return `${scheme}:${uri}`;
  return scheme === 'https' ? uri.replace(/^http:\/\//, 'https://') : uri;
}
