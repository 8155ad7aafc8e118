export type PickedPhoto = {
  /** The file's address on this device. */
  path: string;
  mime: string;
  size: number;
  /** In pixels; 0 if unknown. */
  width: number;
  height: number;
  filename?: string;
  /** When the picture was last changed, in milliseconds. Phones don't provide this. */
  modificationDate?: string;
};
export type PickedDocument = { uri: string; name: string; type: string; size: number };

/** A file on this device, in the form that `FormData` accepts. */
export type FileRecord = { uri: string; type: string; name: string };

/** In pixels of the original photo. */
export type PhotoPart = { originX: number; originY: number; width: number; height: number };
