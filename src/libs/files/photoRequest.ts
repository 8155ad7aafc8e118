/** What the picker is asked for. */
export type PhotoRequest = {
  mediaType: 'photo';
  /** Lets the customer choose the part to keep. Of several photos each stays whole. */
  cropping: boolean;
  /** Of the cropped photo. */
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
};

const cropperTexts = {
  cropperChooseText: 'Сохранить',
  cropperCancelText: 'Отменить',
  cropperActiveWidgetColor: 'red',
  cropperToolbarTitle: '',
};
/** A portrait of 3 : 4, as every photo that the app takes. */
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
