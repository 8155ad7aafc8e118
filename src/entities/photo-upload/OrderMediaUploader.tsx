import { createContext, type ReactNode, useContext } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import type { OrderMediaItem, SessionFile, SessionFilesUpload } from '@entities/wizard-files';
import { photoUploader } from './photoUploader';

/**
 * Uploads the order's photos in the background, even after the screen that called this has gone. Without the session's
 * files it asks for them itself.
 */
function uploadMedia(
  photos: OrderMediaItem[],
  wizardSessionFiles: SessionFile[] | undefined,
  wizardSessionFilesUpload: SessionFilesUpload,
  sessionId: string,
  domain: WizardDomainsEnum,
  orderId: string | number,
): void {
  const order = { orderId: `${orderId}`, photos, wizardSessionFiles, sessionId, domain };
  void photoUploader.uploadOrderPhotos(order, wizardSessionFilesUpload);
}

/** When the answer to an order's making got lost: if there is an order, it gets its photos now, else at a later start. */
function findExpectedOrder(wizardSessionFilesUpload: SessionFilesUpload): void {
  void photoUploader.uploadUnloadedPhotos(wizardSessionFilesUpload).catch(() => {});
}

const uploader = { uploadMedia, expectOrder: photoUploader.expectOrder, findExpectedOrder };
const OrderMediaUploader = createContext<typeof uploader | null>(null);

export const OrderMediaUploaderProvider = ({ children }: { children: ReactNode }) => (
  <OrderMediaUploader value={uploader}>{children}</OrderMediaUploader>
);

export function useOrderMediaUploader(): typeof uploader {
  const value = useContext(OrderMediaUploader);
  if (!value) throw new Error('Empty OrderMediaUploader');
  return value;
}
