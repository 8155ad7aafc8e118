// What the device remembers of uploads, so that they can go on when the app was stopped.
import type { WizardDomainsEnum, WizardSessionFileUploadInput } from '@contract/inputs.generated';
import type { OrderMediaItem, SessionFile } from '@entities/wizard-files';
import { keyValue } from '@platform/storage';

/** What later runs make of a photo: they pass over "DOWNLOADED" and "SKIPPED", and try all others. */
export type PhotoUploadStatus =
  | 'LOADING'
  | 'DOWNLOADED'
  /** Its file is gone. */
  | 'SKIPPED'
  | 'ERROR';

export const getStoragePhotoKey = ({ orderId, url }: OrderMediaItem) => `order/${orderId}/uploadPhoto/${url}`;

export const getPhotoStatus = (photo: OrderMediaItem) =>
  keyValue.get(getStoragePhotoKey(photo)) as Promise<PhotoUploadStatus | null>;

export const setPhotoStatus = (photo: OrderMediaItem, status: PhotoUploadStatus) =>
  keyValue.set(getStoragePhotoKey(photo), status);

/** What one order still owes to its questionnaire's session. */
export type SessionFilesBatch = {
  orderId: string | number;
  sessionId: string;
  domain: WizardDomainsEnum;
  /** Uploaded, and to be reported to the session. */
  data: WizardSessionFileUploadInput[];
  /** All files of the session. */
  filesList: SessionFile[];
  /** Whose order it is. Older versions did not store it. */
  customerId?: string;
  /** The server refused a part of it: what is left waits until the customer, who was told, tries again. */
  isRefused?: boolean;
};

/** By the order's id. */
export type SessionFilesBatches = Record<string, SessionFilesBatch>;

const BATCHES = 'wizardSessionFiles/batchUploadStorage';

export async function deserializeWizardSessionFilesBatch(): Promise<SessionFilesBatches> {
  const text = (await keyValue.get(BATCHES)) || '{}';
  try {
    return { ...JSON.parse(text) };
  } catch {
    return {}; // nothing in it can be saved
  }
}

export const serializeAndSaveWizardSessionFilesBatch = (batches: SessionFilesBatches) =>
  keyValue.set(BATCHES, JSON.stringify(batches));
