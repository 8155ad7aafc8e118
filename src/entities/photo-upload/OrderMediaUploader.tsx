import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { createContext, type ReactNode, useContext } from 'react';
import type { OrderMediaItem, SessionFile, SessionFilesUpload } from '@entities/wizard-files';
import { photoUploader } from './photoUploader';

/** Brings the photos to the order in the background, whatever becomes of the screen that hands them over. */
function uploadMedia(
  photos: OrderMediaItem[],
  wizardSessionFiles: SessionFile[],
  wizardSessionFilesUpload: SessionFilesUpload,
  sessionId: string,
  domain: WizardDomainsEnum,
  orderId: string | number,
): void {
  const order = { orderId: `${orderId}`, photos, wizardSessionFiles, sessionId, domain };
  if (photos.length > 0) void photoUploader.uploadOrderPhotos(order, wizardSessionFilesUpload);
  else void photoUploader.hideNotification(`${orderId}`); // what had failed may be gone from the order
}

const uploader = { uploadMedia };
const OrderMediaUploader = createContext<typeof uploader | null>(null);

export const OrderMediaUploaderProvider = ({ children }: { children: ReactNode }) => (
  <OrderMediaUploader value={uploader}>{children}</OrderMediaUploader>
);

export function useOrderMediaUploader(): typeof uploader {
  const value = useContext(OrderMediaUploader);
  if (!value) throw new Error('Empty OrderMediaUploader');
  return value;
}
