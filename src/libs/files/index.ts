export { FilePicker } from './FilePicker';
export { ImageCrop } from './ImageCrop';
export { PhotoCropper } from './PhotoCropper';
export { getFileNameFromPath } from './pickedFiles';
export type { SelectedFile } from './pickedFiles';
