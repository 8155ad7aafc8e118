// Brings the photos of orders to the server, one run after another. The app may be stopped anywhere, so what a step needs
// is stored before it, and a later run finds:
//   1. the order's batch, with its customer, session and files: the photos can be sent, and reported;
//   2. a photo as "LOADING": it is on its way, or was when the app stopped, and is sent again;
//   3. the uploaded file in the batch: the photo is not sent again;
//   4. the photo as "DOWNLOADED": nor is it when the batch is gone;
//   5. no batch: the session has its report, and the order all its photos.
// A phone may change hands. What one customer has still to send waits until they sign in again, and nobody else sees it.
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { GqlHttpError, isNetworkConnectionError } from '@core/network';
import {
  type OrderMediaItem,
  selectUnloadedPhotos,
  type SessionFile,
  type SessionFilesUpload,
  useUnloadedPhotosQuery,
  useWizardSessionFilesListQuery,
} from '@entities/wizard-files';
import { findFile } from '@platform/files';
import { isOnline } from '@platform/network';
import { getSignedInCustomer, isSignedIn, requireCustomer } from './signedInCustomer';
import {
  deserializeWizardSessionFilesBatch,
  getPhotoStatus,
  serializeAndSaveWizardSessionFilesBatch,
  type SessionFilesBatch,
  type SessionFilesBatches,
  setPhotoStatus,
} from './storedUpload';
import { dismiss, showGqlError, showLoading } from './uploadNotifications';
import { uploadPhoto } from './uploadPhoto';

type Session = { sessionId: string; domain: WizardDomainsEnum };

export type OrderPhotos = Session & {
  orderId: string;
  photos: OrderMediaItem[];
  /** As the session lists them now. */
  wizardSessionFiles: SessionFile[];
};

async function listFiles({ sessionId, domain }: Session): Promise<SessionFile[] | null | undefined> {
  const answer = await useWizardSessionFilesListQuery.fetcher({ sessionId, domain })();
  return answer.wizardSessionFilesList?.files;
}

/**
 * What was uploaded before and has still to be reported: its file is listed under the address on this device, and the
 * report gives it another. It is found by that, since a later session of the order has other uuids.
 */
const unreported = ({ data, filesList }: SessionFilesBatch, listed: SessionFile[]) =>
  data.flatMap((uploaded) => {
    const address = filesList.find(({ uuid }) => uuid === uploaded.uuid)?.url;
    const file = listed.find(({ url }) => url === address);
    return file ? [{ ...uploaded, uuid: file.uuid }] : [];
  });

/** Nothing is wrong with the photo: it can go on by itself at the next start of the app. */
const isPassing = (error: unknown) =>
  isNetworkConnectionError(error) || (error instanceof GqlHttpError && error.code >= 500);

export function makePhotoUploader() {
  /** Read once: nobody else writes them. */
  let reading: Promise<SessionFilesBatches> | undefined;
  const readBatches = () => (reading ??= deserializeWizardSessionFilesBatch());
  const saveBatches = async () => serializeAndSaveWizardSessionFilesBatch(await readBatches());

  async function renewBatch(
    orderId: string,
    { sessionId, domain, customerId }: Session & { customerId?: string },
    filesList: SessionFile[],
  ) {
    const batches = await readBatches();
    const old = batches[orderId];
    const data = old ? unreported(old, filesList) : [];
    batches[orderId] = { orderId, sessionId, domain, data, filesList, customerId };
    await saveBatches();
  }

  /** Without it the customer cannot try again, so what is left goes on by itself at the next start of the app. */
  async function hideNotification(orderId: string) {
    await dismiss(orderId);
    const batch = (await readBatches())[orderId];
    if (!batch?.isRefused) return;
    batch.isRefused = false;
    await saveBatches();
  }

  /** `onStart` is called when there is something to send. */
  async function bringPhoto(
    photo: OrderMediaItem,
    batch: SessionFilesBatch | undefined,
    onStart: () => Promise<unknown>,
  ) {
    const status = await getPhotoStatus(photo);
    if (status === 'DOWNLOADED' || status === 'SKIPPED') return;
    const place = await findFile(photo.url);
    if (!place) {
      await setPhotoStatus(photo, 'SKIPPED');
      return;
    }
    const file = batch?.filesList.find(({ url }) => url === photo.url);
    if (!batch || !file) throw new Error('Не удалось найти загруженный файл в сессии');
    if (!batch.data.some(({ uuid }) => uuid === file.uuid)) {
      await setPhotoStatus(photo, 'LOADING');
      await onStart();
      const uploaded = await uploadPhoto(photo, place, batch.customerId);
      if (!uploaded) throw new Error('Не удалось получить сведения о загруженном файле');
      if (uploaded.errorMessage) throw new Error(uploaded.errorMessage);
      const { fileId, type, url } = uploaded;
      const name = file.name ?? '';
      batch.data.push({ ofileId: fileId || name, type, url, name, uuid: file.uuid });
      await saveBatches();
    }
    await setPhotoStatus(photo, 'DOWNLOADED');
  }

  /** In the end the customer is told of a failure, and of nothing when the order has all its photos. */
  async function uploadOrder(orderId: string, photos: OrderMediaItem[], report: SessionFilesUpload) {
    const batches = await readBatches();
    const batch = batches[orderId];
    const failures: { photo?: OrderMediaItem; error: unknown }[] = [];
    const isCustomerHere = async () => !batch || isSignedIn(batch.customerId);
    let telling: Promise<unknown> | undefined;
    const tellOfProgress = () => (telling ??= showLoading(orderId));

    for (const photo of photos) {
      try {
        await bringPhoto(photo, batch, tellOfProgress);
      } catch (error) {
        await setPhotoStatus(photo, 'ERROR');
        failures.push({ photo, error });
        // All others would fail too, and only after their retries.
        if (!(await isOnline()) || !(await isCustomerHere())) break;
      }
    }
    if (batch && batch.data.length > 0) {
      const { sessionId, domain, data, customerId } = batch;
      try {
        await requireCustomer(customerId);
        await report(data, { sessionId, domain });
        batch.data = [];
      } catch (error) {
        failures.push({ error });
      }
    }

    if (failures.length === 0) {
      await dismiss(orderId);
      delete batches[orderId];
    } else {
      const isTold = (await isCustomerHere()) && (await showGqlError(orderId, failures[0]?.photo));
      if (!isTold) await dismiss(orderId);
      if (batch) batch.isRefused = isTold && !failures.some(({ error }) => isPassing(error));
    }
    await saveBatches();
  }

  let lastRun: Promise<unknown> = Promise.resolve();
  function inTurn(run: () => Promise<void>): Promise<void> {
    const result = lastRun.then(run);
    lastRun = result.catch(() => {}); // whoever asked for the run hears of it
    return result;
  }

  /** Uploads the photos of an order that was published or changed. */
  async function uploadOrderPhotos(order: OrderPhotos, report: SessionFilesUpload): Promise<void> {
    const { orderId, photos, wizardSessionFiles } = order;
    const customerId = await getSignedInCustomer();
    const keepBatch = async () => {
      if (wizardSessionFiles.length > 0)
        await renewBatch(orderId, { ...order, customerId }, wizardSessionFiles);
    };
    // At once: the app may be stopped while the order waits for its turn.
    if (!(await readBatches())[orderId]) await keepBatch();
    await inTurn(async () => {
      await keepBatch();
      if (await isSignedIn(customerId)) await uploadOrder(orderId, photos, report);
    });
  }

  /** Uploads what the server misses of the signed-in customer's: all of it when they try again, else what was cut off. */
  async function uploadUnloadedPhotos(report: SessionFilesUpload, pressedOrderId?: string): Promise<void> {
    const batches = await readBatches();
    if (!pressedOrderId && Object.keys(batches).length === 0) return;
    const customerId = await getSignedInCustomer();
    const isOwn = (id: string) => batches[id]?.customerId === customerId;
    for (const id of Object.keys(batches)) if (!isOwn(id)) await hideNotification(id);
    if (!customerId) return;

    await inTurn(async () => {
      const kept = Object.keys(batches).filter((id) => pressedOrderId || !batches[id]?.isRefused);
      if (!pressedOrderId && kept.length === 0) return;
      if (!(await isSignedIn(customerId))) return; // whoever has signed in since has a run of their own

      let missing: OrderMediaItem[];
      try {
        missing = selectUnloadedPhotos(await useUnloadedPhotosQuery.fetcher()());
      } catch (error) {
        // A pressed notification may be gone, and one of progress must not stay.
        for (const id of kept) if (isOwn(id)) await showGqlError(id);
        throw error;
      }
      const missingIds = new Set(missing.map(({ orderId }) => `${orderId}`));
      // Older versions did not store whose batch it is. The server lists this customer's orders only.
      const orderIds = new Set(kept.filter((id) => isOwn(id) || missingIds.has(id)));
      if (pressedOrderId) for (const id of missingIds) orderIds.add(id);
      if (pressedOrderId && !orderIds.has(pressedOrderId)) await dismiss(pressedOrderId);

      for (const id of orderIds) {
        if (!(await isSignedIn(customerId))) return;
        const batch = batches[id];
        if (batch) {
          const listed = await listFiles(batch).catch(() => undefined); // then the stored list must do
          await renewBatch(id, { ...batch, customerId }, listed ?? batch.filesList);
        }
        const addresses = new Set([
          ...missing.filter(({ orderId }) => `${orderId}` === id).map(({ url }) => url),
          // The server's list of what it misses holds no documents.
          ...(batches[id]?.filesList ?? []).flatMap(({ url, ofileId }) => (url && !ofileId ? [url] : [])),
        ]);
        const photos = [...addresses].map((url) => ({ orderId: Number(id), url }));
        await uploadOrder(id, photos, report);
      }
    });
  }

  return { uploadOrderPhotos, uploadUnloadedPhotos, hideNotification };
}

/** The only one in the app. */
export const photoUploader = makePhotoUploader();
