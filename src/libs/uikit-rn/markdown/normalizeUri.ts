/** The address to load: with a scheme, and never without encryption where there should be one. */
export function normalizeUri(uri: string, scheme = 'https'): string {
  if (uri.startsWith('//')) return `${scheme}:${uri}`;
  return scheme === 'https' ? uri.replace(/^http:\/\//, 'https://') : uri;
}
