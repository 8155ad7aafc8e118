import { getFileNameFromPath } from '@libs/files';
import type { FileRecord, PickedPhoto } from '@platform/files';
import type { MessageImage } from '../core';

/** A photo selected for the next message. */
export type PickedFile = FileRecord & {
  /** Identifies the photo within its message, also on the server. */
  key: string;
  lastModified: number;
  width: number;
  height: number;
  size: number;
};

/** Some phones count seconds, others milliseconds. */
const timeOf = (stamp = String(Date.now())): number => Number(stamp) * (stamp.length < 12 ? 1000 : 1);

function parsePhoto({
  path,
  filename,
  mime,
  modificationDate,
  width,
  height,
  size,
}: PickedPhoto): PickedFile {
  const key = filename || getFileNameFromPath(path);
  return {
    key,
    name: key,
    lastModified: timeOf(modificationDate),
    uri: path,
    type: mime,
    width,
    height,
    size,
  };
}

export const parsePhotos = (picked: PickedPhoto | PickedPhoto[]): PickedFile[] =>
  [picked].flat().map(parsePhoto);

/** Picking the same photo again doesn't add it twice. */
export function addPhotos(photos: readonly PickedFile[], picked: readonly PickedFile[]): PickedFile[] {
  const byKey = new Map(photos.map((photo) => [photo.key, photo]));
  for (const photo of picked) {
    let { key } = photo;
    // Different photos can have the same name: some browsers call all of them "image.jpg".
    for (let count = 2; (byKey.get(key) ?? photo).size !== photo.size; count += 1)
      key = `${count}-${photo.key}`;
    byKey.set(key, { ...photo, key });
  }
  return [...byKey.values()];
}

/** The photo as it appears while being sent. */
export function toMessageImage({ uri, width, height }: PickedFile, index: number): MessageImage {
  const key = `${index}-runtime-image`;
  return {
    $key: key,
    _id: key,
    host: '',
    original: uri,
    probeUrl: uri,
    previewUrl: uri,
    url: uri,
    width: width || null,
    height: height || null,
  };
}
