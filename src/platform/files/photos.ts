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

/** How long the screen may still take taps after a picker was asked for, in milliseconds. */
const openingTime = 1000;
let openedAt = -Infinity;

/** Ignores the second half of a double tap: it would make an iPhone forget who waits for the first picker's photo. */
async function openPicker(open: () => Promise<ImagePickerResult>): Promise<PickedPhoto[]> {
  const now = performance.now();
  if (now - openedAt < openingTime) throw new PickerError('E_PICKER_CANCELLED');
  openedAt = now;
  const { assets } = await open().finally(() => (openedAt = -Infinity));
  if (!assets) throw new PickerError('E_PICKER_CANCELLED');
  // Phones give null for what they do not know.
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

  /** Needs no permission: the system shows the library, and the app sees only what is picked. */
  pick: async ({ multiple = false, maxFiles = 0 }): Promise<PickedPhoto[]> =>
    openPicker(() =>
      launchImageLibraryAsync({
        allowsMultipleSelection: multiple,
        selectionLimit: maxFiles, // as many as the system allows if it is 0
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    ),

  /** The photo, or a part of it, as a JPEG of its own. */
  async toJpeg(
    { path, filename, modificationDate }: PickedPhoto,
    { part, size }: Changes = {},
  ): Promise<PickedPhoto> {
    const context = ImageManipulator.manipulate(path);
    if (part) context.crop(part);
    if (size) context.resize(size);
    const image = await context.renderAsync();
    const { uri, width, height } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    // Each holds a whole picture in memory.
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
