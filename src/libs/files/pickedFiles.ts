import type { PickedPhoto } from '@platform/files';

export type SelectedFile = {
  name: string;
  uri: string;
  /** In bytes. */
  size: number;
  mimeType: string;
};

export const getFileNameFromPath = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

export const imagesToPickedFiles = (picked: PickedPhoto | PickedPhoto[]): SelectedFile[] =>
  [picked].flat().map(({ path, mime, size, filename }) => ({
    name: filename || getFileNameFromPath(path),
    uri: path,
    size,
    mimeType: mime,
  }));
