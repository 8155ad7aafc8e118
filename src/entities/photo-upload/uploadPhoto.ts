import { requireCustomer } from '@core/network';
import { wait } from '@core/waiting';
import { getPhotoForUpload, type OrderMediaItem, useWizardFileUpload } from '@entities/wizard-files';

/** Milliseconds before the next attempt. */
export const pause = 2000;

/** Uploads the customer's photo, whose file is currently at `place`, and retries on failure. */
export async function uploadPhoto(photo: OrderMediaItem, place: string, customerId?: string, retries = 3) {
  await requireCustomer(customerId);
  const { orderId, url } = photo;
  const file = { ...getPhotoForUpload(url), uri: place };
  try {
    const input = { orderId: `${orderId}`, fileTypes: ['Image' as const, 'Document' as const] };
    const { wizardFileUpload } = await useWizardFileUpload.fetcher({ input, file })();
    return wizardFileUpload?.files?.[0];
  } catch (error) {
    if (retries === 0) throw error;
    await wait(pause);
    return uploadPhoto(photo, place, customerId, retries - 1);
  }
}
