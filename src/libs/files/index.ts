export { FilePicker } from './FilePicker';
export { ImageCrop } from './ImageCrop';
export { PhotoCropper } from './PhotoCropper';
export type { SelectedFile } from './pickedFiles';
