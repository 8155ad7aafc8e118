import { createContext, type ReactNode } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { useRequired } from '@core/requiredContext';
import type { OrderMediaItem, SessionFile, SessionFilesUpload } from '@entities/wizard-files';
import { photoUploader } from './photoUploader';

/**
 * Uploads the order's photos in the background, even after the calling screen has closed. If the session's files
 * aren't passed, it requests them itself.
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

/**
 * Call it when the response to creating an order was lost. If the order exists, its photos are uploaded now, or
 * else at a later launch.
 */
function findExpectedOrder(wizardSessionFilesUpload: SessionFilesUpload): void {
  void photoUploader.uploadUnloadedPhotos(wizardSessionFilesUpload).catch(() => {});
}

const { expectOrder, continueAfterSignIn } = photoUploader;
const uploader = { uploadMedia, expectOrder, findExpectedOrder, continueAfterSignIn };
const OrderMediaUploader = createContext<typeof uploader | null>(null);

export const OrderMediaUploaderProvider = ({ children }: { children: ReactNode }) => (
  <OrderMediaUploader value={uploader}>{children}</OrderMediaUploader>
);

export const useOrderMediaUploader = () => useRequired(OrderMediaUploader, 'Empty OrderMediaUploader');
