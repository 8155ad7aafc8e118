import { getFileNameFromPath } from '@libs/files';
import type { FileRecord, PickedPhoto } from '@platform/files';
import type { MessageImage } from '../api/records';

/** A photo that was picked for the next message. */
export type PickedFile = FileRecord & {
  /** Names the photo among the others of its message, also for the server. */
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

/** Whoever picks a photo again gets it once. */
export function addPhotos(photos: readonly PickedFile[], picked: readonly PickedFile[]): PickedFile[] {
  const byKey = new Map(photos.map((photo) => [photo.key, photo]));
  for (const photo of picked) {
    let { key } = photo;
    // Different photos can have one name: some browsers call each of them "image.jpg".
    for (let count = 2; (byKey.get(key) ?? photo).size !== photo.size; count += 1)
      key = `${count}-${photo.key}`;
    byKey.set(key, { ...photo, key });
  }
  return [...byKey.values()];
}

/** The photo as it is shown while it is sent. */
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
