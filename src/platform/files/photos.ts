import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { PickerError } from './PickerError';
import { readFile } from './readFile';
import type { PhotoPart, PickedPhoto } from './types';

const jpeg = 'image/jpeg';

/** How many milliseconds the screen may still receive taps after a picker was requested. */
const openingTime = 1000;
let openedAt = -Infinity;

/** Ignores the second tap of a double tap. On an iPhone it would make the first picker's result get lost. */
async function openPicker(open: () => Promise<ImagePickerResult>): Promise<PickedPhoto[]> {
  const now = performance.now();
  if (now - openedAt < openingTime) throw new PickerError('E_PICKER_CANCELLED');
  openedAt = now;
  const { assets } = await open().finally(() => (openedAt = -Infinity));
  if (!assets) throw new PickerError('E_PICKER_CANCELLED');
  // Phones return null for unknown values.
  return assets.map(({ uri, mimeType, fileSize, fileName, width, height, file }) => ({
    path: uri,
    mime: mimeType ?? jpeg,
    size: fileSize ?? 0,
    width,
    height,
    filename: fileName ?? undefined,
    modificationDate: file && String(file.lastModified),
  }));
}

type Changes = { part?: PhotoPart; size?: { width: number; height: number } };

export const photos = {
  async take({ useFrontCamera = false }): Promise<PickedPhoto[]> {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new PickerError('E_NO_CAMERA_PERMISSION');
    const cameraType = useFrontCamera ? CameraType.front : CameraType.back;
    return openPicker(() => launchCameraAsync({ cameraType }));
  },

  /** Needs no permission: the system shows the library, and the app only gets what is picked. */
  pick: async ({ multiple = false, maxFiles = 0 }): Promise<PickedPhoto[]> =>
    openPicker(() =>
      launchImageLibraryAsync({
        allowsMultipleSelection: multiple,
        selectionLimit: maxFiles, // 0 means as many as the system allows
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    ),

  /** Saves the photo, or a part of it, as a new JPEG. */
  async toJpeg(
    { path, filename, modificationDate }: PickedPhoto,
    { part, size }: Changes = {},
  ): Promise<PickedPhoto> {
    const context = ImageManipulator.manipulate(path);
    if (part) context.crop(part);
    if (size) context.resize(size);
    const image = await context.renderAsync();
    const { uri, width, height } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    // Both hold a whole picture in memory.
    context.release();
    image.release();
    return {
      path: uri,
      mime: jpeg,
      size: (await readFile(uri)).size,
      width,
      height,
      filename: filename?.replace(/(\.\w+)?$/, '.jpg'),
      modificationDate,
    };
  },
};
