// Brings the photos of orders to the server, one run after another. The app may be stopped anywhere, so what a step needs
// is stored before it, and a later run finds:
//   1. the order's batch, with its session and files: the photos can be sent, and reported;
//   2. a photo as "LOADING": it is on its way, or was when the app stopped, and is sent again;
//   3. the uploaded file in the batch: the photo is not sent again;
//   4. the photo as "DOWNLOADED": nor is it when the batch is gone;
//   5. no batch: the session has its report, and the order all its photos.
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { isNetworkConnectionError } from '@core/network';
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

export function makePhotoUploader() {
  /** Read once: nobody else writes them. */
  let reading: Promise<SessionFilesBatches> | undefined;
  const readBatches = () => (reading ??= deserializeWizardSessionFilesBatch());
  const saveBatches = async () => serializeAndSaveWizardSessionFilesBatch(await readBatches());

  async function renewBatch(orderId: string, { sessionId, domain }: Session, filesList: SessionFile[]) {
    const batches = await readBatches();
    const old = batches[orderId];
    const data = old ? unreported(old, filesList) : [];
    batches[orderId] = { orderId, sessionId, domain, data, filesList };
    await saveBatches();
  }

  /** `onStart` is called when there is something to send. */
  async function bringPhoto(
    photo: OrderMediaItem,
    batch: SessionFilesBatch | undefined,
    onStart: () => Promise<void>,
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
      const uploaded = await uploadPhoto(photo, place);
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
    let telling: Promise<void> | undefined;
    const tellOfProgress = () => (telling ??= showLoading(orderId));

    for (const photo of photos) {
      try {
        await bringPhoto(photo, batch, tellOfProgress);
      } catch (error) {
        await setPhotoStatus(photo, 'ERROR');
        failures.push({ photo, error });
        if (!(await isOnline())) break; // all others would fail too, and only after their retries
      }
    }
    if (batch && batch.data.length > 0) {
      const { sessionId, domain, data } = batch;
      try {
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
      await showGqlError(orderId, failures[0]?.photo);
      // What only the network kept from the server goes on by itself at the next start of the app.
      if (batch) batch.isRefused = !failures.some(({ error }) => isNetworkConnectionError(error));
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
    const keepBatch = async () => {
      if (wizardSessionFiles.length > 0) await renewBatch(orderId, order, wizardSessionFiles);
    };
    // At once: the app may be stopped while the order waits for its turn.
    if (!(await readBatches())[orderId]) await keepBatch();
    await inTurn(async () => {
      await keepBatch();
      await uploadOrder(orderId, photos, report);
    });
  }

  /** Uploads what the server misses: all of it for a customer who tries again, else what was cut off. */
  const uploadUnloadedPhotos = (report: SessionFilesUpload, pressedOrderId?: string): Promise<void> =>
    inTurn(async () => {
      const batches = await readBatches();
      const kept = Object.keys(batches).filter((id) => pressedOrderId || !batches[id]?.isRefused);
      const orderIds = new Set(pressedOrderId ? [pressedOrderId, ...kept] : kept);

      let missing: OrderMediaItem[];
      try {
        missing = selectUnloadedPhotos(await useUnloadedPhotosQuery.fetcher()());
      } catch (error) {
        // A pressed notification may be gone, and one of progress must not stay.
        for (const id of orderIds) await showGqlError(id);
        throw error;
      }
      if (missing.length === 0 && kept.length === 0) return;
      if (pressedOrderId) for (const { orderId } of missing) orderIds.add(`${orderId}`);

      for (const id of orderIds) {
        const batch = batches[id];
        const listed = batch && (await listFiles(batch).catch(() => undefined)); // then the stored list must do
        if (listed) await renewBatch(id, batch, listed);
        const addresses = new Set([
          ...missing.filter(({ orderId }) => `${orderId}` === id).map(({ url }) => url),
          // The server's list of what it misses holds no documents.
          ...(batches[id]?.filesList ?? []).flatMap(({ url, ofileId }) => (url && !ofileId ? [url] : [])),
        ]);
        const photos = [...addresses].map((url) => ({ orderId: Number(id), url }));
        await uploadOrder(id, photos, report);
      }
    });

  return { uploadOrderPhotos, uploadUnloadedPhotos };
}

/** The only one in the app. */
export const photoUploader = makePhotoUploader();
