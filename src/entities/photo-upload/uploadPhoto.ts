import { getPhotoForUpload, type OrderMediaItem, useWizardFileUpload } from '@entities/wizard-files';

const pause = 2000;

/** Sends the photo, whose file is at `place` now, and tries again when that fails. */
export async function uploadPhoto({ orderId, url }: OrderMediaItem, place: string, retries = 3) {
  const file = { ...getPhotoForUpload(url), uri: place };
  try {
    const input = { orderId: `${orderId}`, fileTypes: ['Image' as const, 'Document' as const] };
    const { wizardFileUpload } = await useWizardFileUpload.fetcher({ input, file })();
    return wizardFileUpload?.files?.[0];
  } catch (error) {
    if (retries === 0) throw error;
    await new Promise((done) => void setTimeout(done, pause));
    return uploadPhoto({ orderId, url }, place, retries - 1);
  }
}
