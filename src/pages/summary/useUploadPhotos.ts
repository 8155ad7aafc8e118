import { useEffect, useRef } from 'react';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { useMount, usePersistCallback } from '@core/hooks';
import { beforeLogout, useClient } from '@entities/client';
import { useOrderMediaUploader } from '@entities/photo-upload';
import { type OrderMediaItem, useWizardSessionFilesEndpoints } from '@entities/wizard-files';
import { extractFilesFromAnswers, type SummaryBlock } from './data';

const getMediaItemsFromAnswers = (blocks: readonly SummaryBlock[], orderId: number): OrderMediaItem[] =>
  extractFilesFromAnswers(blocks).map(({ url }) => ({ url: url ?? '', orderId }));

type Session = { orderId: string; sessionId: string; domain: WizardDomainsEnum };

/** Passes the photos in an order's answers to the uploader, which continues after the screen has closed. */
export function useUploadPhotos(blocks: readonly SummaryBlock[]) {
  const { uploadMedia } = useOrderMediaUploader();
  const { sessionFilesUpload } = useWizardSessionFilesEndpoints({});
  return usePersistCallback(
    ({ orderId, sessionId, domain }: Session, newest: readonly SummaryBlock[] = blocks) =>
      uploadMedia(
        getMediaItemsFromAnswers(newest, Number(orderId)),
        undefined,
        sessionFilesUpload,
        sessionId,
        domain,
        orderId,
      ),
  );
}

type NewOrder = Omit<Session, 'orderId'> & { blocks: readonly SummaryBlock[] };

/** An order may be created without the app being notified. This makes sure that its photos are uploaded anyway. */
export function useExpectedOrder({ blocks, sessionId, domain }: NewOrder) {
  const { expectOrder, findExpectedOrder } = useOrderMediaUploader();
  const { sessionFilesUpload } = useWizardSessionFilesEndpoints({});
  const urls = extractFilesFromAnswers(blocks).flatMap(({ url }) => url ?? []);
  return {
    expectOrder: () => {
      if (urls.length > 0) void expectOrder({ urls, sessionId, domain });
    },
    findExpectedOrder: () => {
      if (urls.length > 0) findExpectedOrder(sessionFilesUpload);
    },
  };
}

type Options = Omit<Session, 'sessionId'> & { blocks: readonly SummaryBlock[]; sessionId?: string };

/**
 * When an order's summary closes, uploads the photos added there. If it closes because the customer is signed out,
 * they are uploaded after the next sign-in. Call the returned function for answers that arrive later.
 */
export function useUploadNkFiles({ blocks, orderId, sessionId, domain }: Options) {
  const upload = useUploadPhotos(blocks);
  const { continueAfterSignIn } = useOrderMediaUploader();
  const { data: customer } = useClient();
  const hasLeft = useRef(false);
  useMount(() => () => void (hasLeft.current = true));
  const isSignedOut = useRef(false);
  const leaveForLater = usePersistCallback(() => {
    isSignedOut.current = true;
    if (!sessionId || !customer) return undefined;
    return continueAfterSignIn({ orderId, sessionId, domain, customerId: customer.id });
  });
  useEffect(() => beforeLogout(leaveForLater), [leaveForLater]);
  useEffect(
    () => () => {
      // Signing out has already emptied the summary.
      if (sessionId && !isSignedOut.current) upload({ orderId, sessionId, domain });
    },
    [orderId, sessionId, domain, upload],
  );
  return usePersistCallback((newest: readonly SummaryBlock[] | null | undefined) => {
    if (hasLeft.current && sessionId && newest) upload({ orderId, sessionId, domain }, newest);
  });
}
