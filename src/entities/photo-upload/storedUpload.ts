// What the device stores about uploads, so that they can go on after the app was stopped.
import type { WizardDomainsEnum, WizardSessionFileUploadInput } from '@contract/inputs.generated';
import { attempt } from '@core/logger';
import type { OrderMediaItem, SessionFile } from '@entities/wizard-files';
import { keyValue } from '@platform/storage';

/** Where nothing more can be stored, uploads go on all the same: they only can't be resumed after a stop. */
const store = (key: string, text: string) =>
  attempt(
    () => keyValue.set(key, text),
    { tags: ['@storage', '#order'], event: { action: 'storeUpload' } },
    'Failed to store what is uploaded',
  );

/** Later runs skip photos that are "DOWNLOADED" or "SKIPPED", and try all others again. */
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

/** What is left to do for one order's photos. */
export type SessionFilesBatch = {
  orderId: string | number;
  sessionId: string;
  domain: WizardDomainsEnum;
  /** Uploaded, but not reported to the session yet. */
  data: WizardSessionFileUploadInput[];
  /** All files of the session. */
  filesList: SessionFile[];
  /** Whose order it is. Older versions did not store it. */
  customerId?: string;
  /** The server has refused a photo and the customer knows it: the rest waits until they try again. */
  isRefused?: boolean;
  /** The order was changed while these photos were on their way. Goes on with what this one leaves. */
  next?: SessionFilesBatch;
};

/** By the order's id. */
export type SessionFilesBatches = Record<string, SessionFilesBatch>;

const BATCHES = 'wizardSessionFiles/batchUploadStorage';

const isWhole = (batch: Partial<SessionFilesBatch> | null | undefined) =>
  Array.isArray(batch?.data) && Array.isArray(batch.filesList);

/** Drops what is damaged, which would stop all other uploads. */
export async function deserializeWizardSessionFilesBatch(): Promise<SessionFilesBatches> {
  const text = (await keyValue.get(BATCHES)) || '{}';
  try {
    const batches = Object.entries({ ...(JSON.parse(text) as SessionFilesBatches) });
    for (const [, batch] of batches) if (batch && !isWhole(batch.next)) delete batch.next;
    return Object.fromEntries(batches.filter(([, batch]) => isWhole(batch)));
  } catch {
    return {}; // nothing in it can be saved
  }
}

export const serializeAndSaveWizardSessionFilesBatch = (batches: SessionFilesBatches) =>
  store(BATCHES, JSON.stringify(batches));

/**
 * The photos of an order that is being made. Nobody here knows its id before the server has answered, and that may never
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
    return []; // nothing in it can be saved
  }
}

export const saveExpectedOrders = (orders: ExpectedOrder[]) => store(EXPECTED, JSON.stringify(orders));
