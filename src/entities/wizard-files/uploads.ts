import { buildLocalEventContextHelpers } from '@core/event-bus';
import { UploadOrderFileDocument, useUploadOrderFileMutation } from './api/UploadOrderFile.generated';
import { useWizardFileUploadMutation, WizardFileUploadDocument } from './api/WizardFileUpload.generated';

const { modifyToFileMutation } = buildLocalEventContextHelpers();

/** Sends a photo that belongs to no order yet, like that of a review. */
export const useUploadOrderFile = modifyToFileMutation(useUploadOrderFileMutation, {
  fileFields: ['file'],
  document: UploadOrderFileDocument,
});

/** Sends a file of an order's questionnaire. */
export const useWizardFileUpload = modifyToFileMutation(useWizardFileUploadMutation, {
  fileFields: ['file'],
  document: WizardFileUploadDocument,
});
