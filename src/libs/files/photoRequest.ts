export type PhotoRequest = {
  mediaType: 'photo';
  /** Lets the customer choose which part to keep. Has no effect with `multiple`. */
  cropping: boolean;
  /** In pixels, like the height. Only used for a cropped photo. */
  width: number;
  height: number;
  forceJpg: boolean;
  loadingLabelText: string;
  cropperChooseText?: string;
  cropperCancelText?: string;
  cropperToolbarTitle?: string;
  cropperActiveWidgetColor?: string;
  useFrontCamera?: boolean;
  multiple?: boolean;
  /** The maximum number of photos. Browsers and older phones don't support a limit. */
  maxFiles?: number;
};

const cropperTexts = {
  cropperChooseText: 'Сохранить',
  cropperCancelText: 'Отменить',
  cropperActiveWidgetColor: 'red',
  cropperToolbarTitle: '',
};
/** Photos are cropped to a 3:4 portrait. */
const output = { width: 1002, height: 1336, forceJpg: true, loadingLabelText: 'Загрузка изображения' };

export const createPhotoRequest = ({
  cropping = false,
  ...options
}: Partial<PhotoRequest>): PhotoRequest => ({
  mediaType: 'photo',
  cropping,
  ...(cropping && cropperTexts),
  ...output,
  ...options,
});
