export { FilePicker } from './FilePicker';
export { FilePickerScreen } from './FilePickerScreen';
export { ImageCrop } from './ImageCrop';
export { PhotoCropper } from './PhotoCropper';
export { getFileNameFromPath } from './pickedFiles';
export type { SelectedFile } from './pickedFiles';
