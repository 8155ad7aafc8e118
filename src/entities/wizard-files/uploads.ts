import { buildLocalEventContextHelpers } from '@core/event-bus';
import { UploadOrderFileDocument, useUploadOrderFileMutation } from './api/UploadOrderFile.generated';
import { useWizardFileUploadMutation, WizardFileUploadDocument } from './api/WizardFileUpload.generated';

const { modifyToFileMutation } = buildLocalEventContextHelpers();

/** Uploads a photo that doesn't belong to an order yet, such as one for a review. */
export const useUploadOrderFile = modifyToFileMutation(useUploadOrderFileMutation, {
  fileFields: ['file'],
  document: UploadOrderFileDocument,
});

/** Uploads a file for an order's questionnaire. */
export const useWizardFileUpload = modifyToFileMutation(useWizardFileUploadMutation, {
  fileFields: ['file'],
  document: WizardFileUploadDocument,
});
