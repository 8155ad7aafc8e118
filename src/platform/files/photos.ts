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

function pickedPhotos({ assets }: ImagePickerResult): PickedPhoto[] {
  if (!assets) throw new PickerError('E_PICKER_CANCELLED');
  return assets.map(({ uri, mimeType = jpeg, fileSize = 0, fileName }) => ({
    path: uri,
    mime: mimeType,
    size: fileSize,
    filename: fileName ?? undefined,
  }));
}

type Changes = { part?: PhotoPart; size?: { width: number; height: number } };

export const photos = {
  async take({ useFrontCamera = false }): Promise<PickedPhoto[]> {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new PickerError('E_NO_CAMERA_PERMISSION');
    const cameraType = useFrontCamera ? CameraType.front : CameraType.back;
    return pickedPhotos(await launchCameraAsync({ cameraType }));
  },

  /** Needs no permission: the system shows the library, and the app sees only what is picked. */
  pick: async ({ multiple = false }): Promise<PickedPhoto[]> =>
    pickedPhotos(
      await launchImageLibraryAsync({
        allowsMultipleSelection: multiple,
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    ),

  /** The photo, or a part of it, as a JPEG of its own. */
  async toJpeg({ path, filename }: PickedPhoto, { part, size }: Changes = {}): Promise<PickedPhoto> {
    const context = ImageManipulator.manipulate(path);
    if (part) context.crop(part);
    if (size) context.resize(size);
    const image = await context.renderAsync();
    const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    // Each holds a whole picture in memory.
    context.release();
    image.release();
    return {
      path: uri,
      mime: jpeg,
      size: (await readFile(uri)).size,
      filename: filename?.replace(/(\.\w+)?$/, '.jpg'),
    };
  },
};
