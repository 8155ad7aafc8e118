import type { OFile } from '../answers.generated';
import type { Context, World } from '../world';

/** An uploaded photo, and where it is stored. */
export type Upload = { id: string; path: string };

/** Stores an uploaded file and returns its path on the stand. */
export function keepFile({ files }: World, file: File): string {
  const path = `/files/${files.size + 1}/${encodeURIComponent(file.name)}`;
  files.set(path, file);
  return path;
}

/** Addresses of pictures and files are sent without a scheme: they start with two slashes. */
export const addressOf = (path: string, { origin }: Context) => origin.replace(/^\w+:/, '') + path;

export const fileOf = ({ id, path }: Upload, context: Context): OFile => ({
  _id: id,
  urlPreview: addressOf(path, context),
  urlOriginal: addressOf(path, context),
});
