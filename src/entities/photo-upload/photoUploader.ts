// Uploads the photos of one order after another. The app may be closed at any moment, so each step first stores what a
// later launch needs to continue:
//   0. the photos' addresses, before the order is created. They identify the order if the response is lost;
//   1. the order's batch, with its customer, session and files. From now on, photos can be uploaded and reported;
//   2. a photo's status "LOADING". If the app is closed during the upload, the photo is sent again;
//   3. the uploaded file in the batch. The photo isn't sent again;
//   4. the photo's status "DOWNLOADED". The same, even without the batch;
//   5. the batch is removed. The session has its report, and the order has all its photos.
// Several customers may use the same phone. One customer's unfinished uploads wait until they sign in again, and nobody
// else sees them.
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import {
  AuthenticationFetchError,
  getSignedInCustomer,
  GqlHttpError,
  isNetworkConnectionError,
  isSignedIn,
  requireCustomer,
} from '@core/network';
import { takeTurns } from '@core/takeTurns';
import { wait } from '@core/waiting';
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
  type ExpectedOrder,
  getPhotoStatus,
  readExpectedOrders,
  saveExpectedOrders,
  serializeAndSaveWizardSessionFilesBatch,
  type SessionFilesBatch,
  type SessionFilesBatches,
  setPhotoStatus,
} from './storedUpload';
import { dismiss, showGqlError, showLoading } from './uploadNotifications';
import { pause, uploadPhoto } from './uploadPhoto';

/** If an order hasn't been found by then, it was never created. */
const EXPECTED_FOR = 7 * 24 * 60 * 60 * 1000;

type Session = { sessionId: string; domain: WizardDomainsEnum };

export type OrderPhotos = Session & {
  orderId: string;
  photos: OrderMediaItem[];
  /** The session's current files. Without them, the uploader requests the list after storing everything else. */
  wizardSessionFiles?: SessionFile[];
};

async function listFiles({ sessionId, domain }: Session): Promise<SessionFile[] | null | undefined> {
  const answer = await useWizardSessionFilesListQuery.fetcher({ sessionId, domain })();
  return answer.wizardSessionFilesList?.files;
}

async function listFilesPatiently(session: Session, retries = 3): Promise<SessionFile[] | undefined> {
  try {
    return (await listFiles(session)) ?? [];
  } catch {
    if (retries === 0) return undefined;
    await wait(pause);
    return listFilesPatiently(session, retries - 1);
  }
}

const listMissingPhotos = async () => selectUnloadedPhotos(await useUnloadedPhotosQuery.fetcher()());

/** The server doesn't say which documents are missing, so the session's own list is also checked. */
function photosToSend(id: string, missing: OrderMediaItem[], batch?: SessionFilesBatch): OrderMediaItem[] {
  const addresses = new Set([
    ...missing.filter(({ orderId }) => `${orderId}` === id).map(({ url }) => url),
    ...(batch?.filesList ?? []).flatMap(({ url, ofileId }) => (url && !ofileId ? [url] : [])),
  ]);
  return [...addresses].map((url) => ({ orderId: Number(id), url }));
}

/**
 * Files that were uploaded but not reported yet. They are matched by their address on this device, because a later
 * session of the order uses different UUIDs.
 */
const unreported = ({ data, filesList }: SessionFilesBatch, listed: SessionFile[]) =>
  data.flatMap((uploaded) => {
    const address = filesList.find(({ uuid }) => uuid === uploaded.uuid)?.url;
    const file = listed.find(({ url }) => url === address);
    return file ? [{ ...uploaded, uuid: file.uuid }] : [];
  });

/** The photo isn't the problem, so the next launch of the app tries again automatically. */
const isPassing = (error: unknown) =>
  isNetworkConnectionError(error) ||
  error instanceof AuthenticationFetchError ||
  (error instanceof GqlHttpError && (error.code >= 500 || error.code === 429));

export function makePhotoUploader() {
  /** Only read once, because nothing else writes them. */
  let reading: Promise<SessionFilesBatches> | undefined;
  const readBatches = () => (reading ??= deserializeWizardSessionFilesBatch());
  const saveBatches = async () => serializeAndSaveWizardSessionFilesBatch(await readBatches());

  let readingExpected: Promise<ExpectedOrder[]> | undefined;
  const readExpected = () => (readingExpected ??= readExpectedOrders());
  async function changeExpected(change: (orders: ExpectedOrder[]) => ExpectedOrder[]) {
    readingExpected = readExpected().then(change);
    await saveExpectedOrders(await readingExpected);
  }

  /** Call it before creating an order with photos. */
  async function expectOrder({ urls, sessionId, domain }: Session & { urls: string[] }): Promise<void> {
    const customerId = await getSignedInCustomer();
    const order = { sessionId, domain, urls, customerId, expectedSince: Date.now() };
    await changeExpected((orders) => [...orders.filter((other) => other.sessionId !== sessionId), order]);
  }

  /** Creates a batch for each of the customer's expected orders that turned out to exist. */
  async function findExpectedOrders(missing: OrderMediaItem[], customerId: string) {
    const batches = await readBatches();
    const found = new Set<string>();
    for (const { sessionId, domain, urls, customerId: owner } of await readExpected()) {
      const photo = missing.find(({ orderId, url }) => urls.includes(url) && !batches[orderId]);
      if (!photo || owner !== customerId) continue;
      const orderId = `${photo.orderId}`;
      batches[orderId] = { orderId, sessionId, domain, data: [], filesList: [], customerId };
      found.add(sessionId);
    }
    if (found.size > 0) await saveBatches();
    await changeExpected((orders) =>
      orders.filter(
        ({ sessionId, expectedSince }) => !found.has(sessionId) && Date.now() - expectedSince < EXPECTED_FOR,
      ),
    );
  }

  /** Stores what has to be uploaded, because the app may be closed before it is the order's turn. */
  async function addBatch(batch: SessionFilesBatch) {
    const batches = await readBatches();
    const old = batches[batch.orderId];
    if (old) Object.assign(old, { next: batch, isRefused: false });
    else batches[batch.orderId] = batch;
    await saveBatches();
  }

  /**
   * Call it when a customer is signed out while they change an order. After they sign in again, the order's session
   * says which files are missing.
   */
  const continueAfterSignIn = (order: Session & { orderId: string; customerId: string }) =>
    addBatch({ ...order, data: [], filesList: [], mayBeEmpty: true });

  /** Replaces the order's previous batch, and takes over whatever it hasn't reported. */
  async function renewBatch(batch: SessionFilesBatch) {
    const batches = await readBatches();
    const old = batches[batch.orderId];
    const data = old ? unreported(old, batch.filesList) : [];
    const next = old?.next?.sessionId === batch.sessionId ? undefined : old?.next;
    batches[batch.orderId] = { ...batch, data, next, isRefused: false, mayBeEmpty: false };
    await saveBatches();
  }

  /** Without the notification the customer can't retry, so the next launch does. */
  async function hideNotification(orderId: string) {
    await dismiss(orderId);
    const batch = (await readBatches())[orderId];
    if (!batch?.isRefused) return;
    batch.isRefused = false;
    await saveBatches();
  }

  /** `onStart` is called if there is something to send. */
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

  /** Afterwards, the order only has a notification if something failed. */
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
        // All the others would fail too, each after several retries.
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
      if (batch?.next) batches[orderId] = batch.next;
      else delete batches[orderId];
    } else {
      const isTold = (await isCustomerHere()) && (await showGqlError(orderId, failures[0]?.photo));
      if (!isTold) await dismiss(orderId);
      if (batch)
        batch.isRefused = Boolean(isTold) && !batch.next && !failures.some(({ error }) => isPassing(error));
    }
    await saveBatches();
  }

  const inTurn = takeTurns();

  /** Uploads the photos of an order that was published or changed. */
  async function uploadOrderPhotos(order: OrderPhotos, report: SessionFilesUpload): Promise<void> {
    const { orderId, photos, sessionId, domain, wizardSessionFiles } = order;
    const filesList = wizardSessionFiles ?? [];
    const expected = (await readExpected()).find((each) => each.sessionId === sessionId);
    const customerId = expected ? expected.customerId : await getSignedInCustomer();
    const batches = await readBatches();
    const batch = { orderId, sessionId, domain, data: [], filesList, customerId };
    if (photos.length === 0) {
      await inTurn(async () => {
        if (!batches[orderId]) return;
        // The customer may have removed the photos that failed. The next launch checks the new session.
        await renewBatch(batch);
        await dismiss(orderId);
      });
      return;
    }

    const isListed = filesList.length > 0 || !wizardSessionFiles;
    if (isListed || !batches[orderId]) await addBatch(batch);
    if (expected) await changeExpected((orders) => orders.filter((other) => other !== expected));
    await inTurn(async () => {
      const listed = wizardSessionFiles ?? (await listFilesPatiently(batch));
      if (!listed) {
        // The next launch continues automatically.
        if (await isSignedIn(customerId)) await showGqlError(orderId);
        return;
      }
      if (listed.length > 0) await renewBatch({ ...batch, filesList: listed });
      if (await isSignedIn(customerId)) await uploadOrder(orderId, photos, report);
    });
  }

  /**
   * Uploads the signed-in customer's photos that the server is missing: all of them if the customer pressed "try
   * again", otherwise only those that were interrupted.
   */
  async function uploadUnloadedPhotos(report: SessionFilesUpload, pressedOrderId?: string): Promise<void> {
    const batches = await readBatches();
    const hasExpected = (await readExpected()).length > 0;
    if (!pressedOrderId && Object.keys(batches).length === 0 && !hasExpected) return;
    const customerId = await getSignedInCustomer();
    const isOwn = (id: string) => batches[id]?.customerId === customerId;
    for (const id of Object.keys(batches)) if (!isOwn(id)) await hideNotification(id);
    if (!customerId) return;

    await inTurn(async () => {
      const listKept = () => Object.keys(batches).filter((id) => pressedOrderId || !batches[id]?.isRefused);
      if (!pressedOrderId && listKept().length === 0 && !hasExpected) return;
      if (!(await isSignedIn(customerId))) return; // the customer who has signed in since starts their own upload

      const missing = await listMissingPhotos().catch(async (error: unknown) => {
        // The notification that was pressed may be gone, and one that shows progress must not stay.
        for (const id of listKept()) if (isOwn(id) && !batches[id]?.mayBeEmpty) await showGqlError(id);
        throw error;
      });
      if (hasExpected) await findExpectedOrders(missing, customerId);
      const missingIds = new Set(missing.map(({ orderId }) => `${orderId}`));
      // Older versions didn't store a batch's customer, but the server only lists this customer's orders.
      const orderIds = new Set(listKept().filter((id) => isOwn(id) || missingIds.has(id)));
      if (pressedOrderId) for (const id of missingIds) orderIds.add(id);
      if (pressedOrderId && !orderIds.has(pressedOrderId)) await dismiss(pressedOrderId);

      for (const id of orderIds) {
        if (!(await isSignedIn(customerId))) return;
        const batch = batches[id]?.next ?? batches[id];
        if (batch) {
          let { filesList } = batch;
          try {
            filesList = (await listFiles(batch)) ?? filesList;
          } catch (error) {
            if (filesList.length === 0) {
              // It isn't known yet which files are missing. If the server refuses to say, the customer has to retry.
              const isSure = !batch.mayBeEmpty || missingIds.has(id);
              const isTold = isSure && (await isSignedIn(customerId)) && (await showGqlError(id));
              batches[id]!.isRefused = Boolean(isTold) && !isPassing(error);
              await saveBatches();
              continue;
            }
          }
          await renewBatch({ ...batch, customerId, filesList });
        }
        await uploadOrder(id, photosToSend(id, missing, batches[id]), report);
      }
    });
  }

  return { expectOrder, continueAfterSignIn, uploadOrderPhotos, uploadUnloadedPhotos };
}

/** The app's only instance. */
export const photoUploader = makePhotoUploader();
