// What the device stores about uploads, so that they can continue after the app was closed.
import type { WizardDomainsEnum, WizardSessionFileUploadInput } from '@contract/inputs.generated';
import { attempt } from '@core/logger';
import type { OrderMediaItem, SessionFile } from '@entities/wizard-files';
import { keyValue } from '@platform/storage';

/** If nothing more can be stored, uploads continue anyway. They just can't be resumed after the app closes. */
const store = (key: string, text: string) =>
  attempt(
    () => keyValue.set(key, text),
    { tags: ['@storage', '#order'], event: { action: 'storeUpload' } },
    'Failed to store what is uploaded',
  );

/** Later launches skip photos that are "DOWNLOADED" or "SKIPPED", and retry all others. */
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
  store(getStoragePhotoKey(photo), status);

/** What remains to be done for one order's photos. */
export type SessionFilesBatch = {
  orderId: string | number;
  sessionId: string;
  domain: WizardDomainsEnum;
  /** Uploaded, but not reported to the session yet. */
  data: WizardSessionFileUploadInput[];
  /** All files of the session. */
  filesList: SessionFile[];
  /** The customer who owns the order. Older versions didn't store this. */
  customerId?: string;
  /** The server refused a photo and the customer has been told. The rest waits until they retry. */
  isRefused?: boolean;
  /** Only the server knows whether there are any files, so the customer isn't told of failures yet. */
  mayBeEmpty?: boolean;
  /** Set if the order was changed during the upload. Continues with whatever this batch leaves unfinished. */
  next?: SessionFilesBatch;
};

/** Keyed by order ID. */
export type SessionFilesBatches = Record<string, SessionFilesBatch>;

const BATCHES = 'wizardSessionFiles/batchUploadStorage';

const isWhole = (batch: Partial<SessionFilesBatch> | null | undefined) =>
  Array.isArray(batch?.data) && Array.isArray(batch.filesList);

/** Drops damaged records, which would stop all other uploads. */
export async function deserializeWizardSessionFilesBatch(): Promise<SessionFilesBatches> {
  const text = (await keyValue.get(BATCHES)) || '{}';
  try {
    const batches = Object.entries({ ...(JSON.parse(text) as SessionFilesBatches) });
    for (const [, batch] of batches) if (batch && !isWhole(batch.next)) delete batch.next;
    return Object.fromEntries(batches.filter(([, batch]) => isWhole(batch)));
  } catch {
    return {}; // it contains nothing usable
  }
}

export const serializeAndSaveWizardSessionFilesBatch = (batches: SessionFilesBatches) =>
  store(BATCHES, JSON.stringify(batches));

/**
 * The photos of an order that is being created. Its ID is unknown until the server responds, which may never
 * happen.
 */
export type ExpectedOrder = {
  sessionId: string;
  domain: WizardDomainsEnum;
  /** The photos' addresses on this device. */
  urls: string[];
  customerId?: string;
  /** In milliseconds since 1970. */
  expectedSince: number;
};

const EXPECTED = 'wizardSessionFiles/expectedOrders';

export async function readExpectedOrders(): Promise<ExpectedOrder[]> {
  try {
    const orders: unknown = JSON.parse((await keyValue.get(EXPECTED)) || '[]');
    return Array.isArray(orders) ? orders.filter((order) => Array.isArray(order?.urls)) : [];
  } catch {
    return []; // it contains nothing usable
  }
}

export const saveExpectedOrders = (orders: ExpectedOrder[]) => store(EXPECTED, JSON.stringify(orders));
