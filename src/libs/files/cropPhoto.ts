import type { PickedPhoto } from '@platform/files';
import type { PhotoRequest } from './photoRequest';

type CropPhoto = (photo: PickedPhoto, request: PhotoRequest) => Promise<PickedPhoto>;

let cropper: CropPhoto = async () => {
  throw new Error('No PhotoCropper is mounted');
};

/** `PhotoCropper` calls it when it is mounted. */
export const setCropper = (mounted: CropPhoto): void => void (cropper = mounted);

export const cropPhoto: CropPhoto = (photo, request) => cropper(photo, request);
