import { useEffect } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { usePersistCallback } from '@core/hooks';
import { useOrderMediaUploader } from '@entities/photo-upload';
import { type OrderMediaItem, useWizardSessionFilesEndpoints } from '@entities/wizard-files';
import { extractFilesFromAnswers, type SummaryBlock } from './data/summary';

const getMediaItemsFromAnswers = (blocks: readonly SummaryBlock[], orderId: number): OrderMediaItem[] =>
  extractFilesFromAnswers(blocks).map(({ url }) => ({ url: url ?? '', orderId }));

type Session = { orderId: string; sessionId: string; domain: WizardDomainsEnum };

/** Hands the photos of an order's answers to the uploader, which goes on without the screen. */
export function useUploadPhotos(blocks: readonly SummaryBlock[]) {
  const { uploadMedia } = useOrderMediaUploader();
  const { sessionFilesUpload } = useWizardSessionFilesEndpoints({});
  return usePersistCallback(({ orderId, sessionId, domain }: Session) =>
    uploadMedia(
      getMediaItemsFromAnswers(blocks, Number(orderId)),
      undefined,
      sessionFilesUpload,
      sessionId,
      domain,
      orderId,
    ),
  );
}

type Options = Omit<Session, 'sessionId'> & { blocks: readonly SummaryBlock[]; sessionId?: string };

/** When an order's summary is left, the photos that were added there go to the order. */
export function useUploadNkFiles({ blocks, orderId, sessionId, domain }: Options): void {
  const upload = useUploadPhotos(blocks);
  useEffect(
    () => () => {
      if (sessionId) upload({ orderId, sessionId, domain });
    },
    [orderId, sessionId, domain, upload],
  );
}
