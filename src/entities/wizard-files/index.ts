export { useUnloadedPhotosQuery } from './api/UnloadedPhotos.generated';
export { useWizardSessionFilesListQuery } from './api/WizardSessionFiles.generated';
export { getPhotoForUpload } from './getPhotoForUpload';
export { type OrderMediaItem, selectUnloadedPhotos } from './unloadedPhotos';
export { useUploadOrderFile, useWizardFileUpload } from './uploads';
export {
  type SessionFile,
  type SessionFilesUpload,
  useWizardSessionFilesEndpoints,
} from './useWizardSessionFilesEndpoints';
