import { photos, type PickedPhoto } from '@platform/files';
import { cropPhoto } from './cropPhoto';
import type { PhotoRequest } from './photoRequest';

type Picked = PickedPhoto | PickedPhoto[];

const withFormat = async (photo: PickedPhoto, { forceJpg }: PhotoRequest) =>
  forceJpg && photo.mime !== 'image/jpeg' ? photos.toJpeg(photo) : photo;

async function finish(picked: PickedPhoto[], request: PhotoRequest): Promise<Picked> {
  if (request.multiple) {
    // One at a time, because each photo is decompressed in memory while it is converted.
    const finished: PickedPhoto[] = [];
    for (const photo of picked) finished.push(await withFormat(photo, request));
    return finished;
  }
  const photo = picked[0]!;
  return request.cropping ? cropPhoto(photo, request) : withFormat(photo, request);
}

/** Opens the phone's camera or photo library, then our own cropper. Rejects with a code if nothing was picked. */
export const photoPicker = {
  openCamera: async (request: PhotoRequest) => finish(await photos.take(request), request),
  openPicker: async (request: PhotoRequest) => finish(await photos.pick(request), request),
};
