import mime from 'mime';
import type { FileRecord } from '@platform/files';

/** Describes a file on this device in the form that `FormData` accepts. */
export function getPhotoForUpload(uri: string): FileRecord {
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  // Android doesn't send files whose MIME type lacks its second half.
  return { uri, name, type: mime.getType(name) ?? 'image/*' };
}
