import type { TileSize } from './BaseBox';

export const shortenString = (text: string, limit: number) =>
  text.length <= limit ? text : `${text.slice(0, limit - 3)}...`;

/** Shortens a name to fit the tile. Keeps a short extension, because it shows the type of file. */
export function shortFileName(fileName: string, size?: TileSize): string {
  const limit = size === 'm' ? 23 : 15;
  if (fileName.length <= limit) return fileName;
  const dot = fileName.lastIndexOf('.');
  const base = dot < 0 ? fileName : fileName.slice(0, dot);
  const extension = dot < 0 ? '' : fileName.slice(dot + 1);
  if (!extension || extension.length > 4) return shortenString(base, limit);
  return `${base.slice(0, limit - extension.length - 3)}...${extension}`;
}
