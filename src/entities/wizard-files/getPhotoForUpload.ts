import mime from 'mime';
import type { FileRecord } from '@platform/files';

/** Describes a file on this device in the way that forms take it. */
export function getPhotoForUpload(uri: string): FileRecord {
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  // Android sends no file whose type lacks its second half.
  return { uri, name, type: mime.getType(name) ?? 'image/*' };
}
