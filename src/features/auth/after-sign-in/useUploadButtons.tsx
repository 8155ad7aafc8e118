import type { ComponentType } from 'react';
import { logger } from '@core/logger';
import { ImageCrop } from '@libs/files';
import { Icon24Camera, Icon24Plus, Icon24Vk } from '@libs/uikit-rn';
import type { FileRecord, PickedPhoto } from '@platform/files';
import { type PhotoSource, trackAuthPhotoUploadClicked } from './trackers';

export type UploadButtonType = 'vk' | 'gallery' | 'camera';

export type UploadButton = {
  type: UploadButtonType;
  text: string;
  icon: ComponentType<{ width?: number; height?: number; color?: string }>;
  onPress: () => void;
  /** Only looks disabled: taps are still counted. */
  disabled?: boolean;
  testID?: string;
};

type Launch = typeof ImageCrop.launchCamera;

export const convertImageToUploadFile = ({ path, mime }: Partial<PickedPhoto>): FileRecord => ({
  uri: path ?? '',
  type: mime || 'image/jpeg',
  name: 'file.jpg',
});

/** The sources from which a customer can add a photo. */
export function useUploadButtons(
  upload: (file: FileRecord, source: PhotoSource) => Promise<void>,
  setRunning: (type: UploadButtonType) => void,
  onGalleryDenied: () => void,
  onCameraDenied: () => void,
): UploadButton[] {
  async function addFrom(launch: Launch, type: UploadButtonType, source: PhotoSource, onDenied: () => void) {
    trackAuthPhotoUploadClicked(source);
    const photo = await launch(logger, { cropping: true }, onDenied);
    if (!photo) return;
    setRunning(type);
    await upload(convertImageToUploadFile(photo), source);
  }
  return [
    {
      type: 'vk',
      text: 'Добавить из вконтакте',
      icon: Icon24Vk,
      disabled: true,
      onPress: () => trackAuthPhotoUploadClicked('vk'),
    },
    {
      type: 'gallery',
      text: 'Добавить из галереи',
      icon: Icon24Plus,
      testID: 'auth_upload_photo',
      onPress: () => void addFrom(ImageCrop.launchImageLibrary, 'gallery', 'gallery', onGalleryDenied),
    },
    {
      type: 'camera',
      text: 'Сделать снимок',
      icon: Icon24Camera,
      onPress: () => void addFrom(ImageCrop.launchCamera, 'camera', 'take_photo', onCameraDenied),
    },
  ];
}
