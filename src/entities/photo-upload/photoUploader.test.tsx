import { renderHook, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { deleteToken, setToken } from '@core/network';
import { useWizardSessionFilesEndpoints } from '@entities/wizard-files';
import { readCustomerId } from '@platform/host';
import { notifications } from '@platform/notifications';
import { keyValue } from '@platform/storage';
import { issueToken } from '../../../stand/auth/sessions';
import { aCustomer } from '../../../stand/client/customers';
import { attachFile } from '../../../stand/files/filesAnswers';
import { makeWorld } from '../../../stand/world';
import { withStand } from '../../../tests/withStand';
import { makePhotoUploader } from './photoUploader';
import { deserializeWizardSessionFilesBatch, getPhotoStatus, setPhotoStatus } from './storedUpload';
import { dismiss } from './uploadNotifications';

const set = keyValue.set.bind(keyValue);
const { setTimeout: wait } = globalThis;
const pauses = vi.fn();
const signIn = (id: string) => setToken(issueToken(makeWorld(), aCustomer({ id })));
beforeEach(async () => {
  await signIn('42');
  pauses.mockClear();
  vi.spyOn(globalThis, 'setTimeout').mockImplementation((job: () => void, ms?: number) => {
    if (ms === 2000) pauses();
    return wait(job, ms === 2000 ? 0 : ms);
  });
});
afterEach(() => dismiss(812));

/** Whether an order has interrupted uploads that the app resumes without asking the customer. */
const isUploadCutOff = async () =>
  Object.values(await deserializeWizardSessionFilesBatch()).some(({ isRefused }) => !isRefused);

/** A phone with three photos for an order. It follows the app's requests until it is stopped. */
function aPhone() {
  const { stand, world, wrapper } = withStand();
  const photos = [1, 2, 3].map((number) => ({ orderId: 812, url: `data:,photo/IMG_${number}.jpg` }));
  for (const photo of photos) attachFile(world, 'session-812', photo);
  /** The content of the photos' files. */
  const files = new Map(photos.map(({ url }) => [url, 'photo']));

  const steps: string[] = [];
  let lastStep = Infinity;
  let tellOfStop = () => {};
  async function step(name: string) {
    if (steps.length < lastStep) steps.push(name);
    if (steps.length < lastStep) return;
    tellOfStop();
    await new Promise(() => {});
  }
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => {
    await step('write');
    await set(key, value);
  });
  const askStand = fetch;
  vi.stubGlobal('fetch', async (address: string, init?: RequestInit) => {
    if (address.startsWith('data:')) {
      const text = files.get(address);
      if (text === undefined) throw new TypeError('Failed to fetch');
      return { blob: async () => new Blob([text]) };
    }
    await step('ask');
    const answer = await askStand(address, init);
    await step(`answer of ${stand.received.requests.at(-1)?.operation}`);
    return answer;
  });

  const screenBefore = renderHook(() => useWizardSessionFilesEndpoints({}), { wrapper });
  const report = screenBefore.result.current.sessionFilesUpload;
  screenBefore.unmount(); // the screen that starts the upload closes before it finishes
  const asked = (operation: string) =>
    stand.received.requests.filter((request) => request.operation === operation).length;
  return {
    stand,
    photos,
    files,
    steps,
    /** Starts the app with nothing in memory. */
    startApp: () => {
      const { expectOrder, continueAfterSignIn, uploadOrderPhotos, uploadUnloadedPhotos } =
        makePhotoUploader();
      return {
        publish: (sessionId = 'session-812', given = photos) => {
          const wizardSessionFiles = structuredClone(world.sessionFiles).filter(
            (file) => file.sessionId === sessionId,
          );
          const order = { orderId: `${given[0]?.orderId ?? 812}`, photos: given, wizardSessionFiles };
          return uploadOrderPhotos({ ...order, sessionId, domain: 'UK' }, report);
        },
        /** Publishes like a screen that hasn't requested the session's files. */
        publishUnlisted: (sessionId = 'session-812') =>
          uploadOrderPhotos({ orderId: '812', photos, sessionId, domain: 'UK' }, report),
        /** Prepares the creation of an order. */
        expect: (sessionId = 'session-812') =>
          expectOrder({ urls: photos.map(({ url }) => url), sessionId, domain: 'UK' }),
        signOut: () =>
          continueAfterSignIn({ orderId: '812', sessionId: 'session-812', domain: 'UK', customerId: '42' }),
        goOn: () => uploadUnloadedPhotos(report),
        tryAgain: () => uploadUnloadedPhotos(report, '812'),
      };
    },
    stopAt: async (number: number, run: Promise<void>) => {
      lastStep = number;
      await Promise.race([run, new Promise<void>((stopped) => (tellOfStop = stopped))]);
      lastStep = Infinity;
    },
    /** The number of photos in the order, of uploaded photos, and of reports. */
    count: () => [
      world.sessionFiles.filter(({ ofileId }) => ofileId).length,
      asked('WizardFileUpload'),
      asked('WizardSessionFilesUpload'),
    ],
  };
}

it('loses no photo, sends none again that it knows of, and reports once, wherever the app stops', async () => {
  for (let number = 1; ; number += 1) {
    await keyValue.clear();
    const { steps, startApp, stopAt, count } = aPhone();
    await stopAt(number, startApp().publish());
    if (steps.length < number) break;
    const stoppedAt = `step ${number}: ${steps.slice(-2).join(', ')}`;
    const next = startApp();
    // Before the first write, there is nothing to resume. In that case, the summary passes on the photos again.
    expect([stoppedAt, await isUploadCutOff()]).toEqual([stoppedAt, number > 1]);
    await (number > 1 ? next.goOn() : next.publish());

    // The server has a photo, but the app closed before it could store that.
    const isUnknown = /answer of WizardFileUpload(, write)?$/.test(stoppedAt);
    expect([stoppedAt, ...count()]).toEqual([stoppedAt, 3, isUnknown ? 4 : 3, 1]);
    expect([await isUploadCutOff(), screen.queryByRole('status')]).toEqual([false, null]);
  }
});

it('lets a photo that is refused four times hold up no other, and brings it when the customer tries again', async () => {
  const { stand, startApp, count } = aPhone();
  stand.fault({ operation: 'WizardFileUpload', kind: 'graphqlError', times: 4 });
  const app = startApp();
  await app.publish();
  expect([count(), pauses.mock.calls.length]).toEqual([[2, 6, 1], 3]);
  expect(screen.getByRole('alert').textContent).toContain(
    'Для заказа 812 не получилось загрузить фотографию',
  );
  expect(await isUploadCutOff()).toBe(false); // it waits for the customer

  await app.tryAgain();
  expect([count(), screen.queryByRole('alert')]).toEqual([[3, 7, 2], null]);
});

it('asks a session for its files itself, and again at each start until that works', async () => {
  const { stand, startApp, count } = aPhone();
  stand.fault({ operation: 'WizardSessionFilesList', kind: 'status', status: 503 });
  await startApp().publishUnlisted();
  expect(count()).toEqual([3, 3, 1]);

  await keyValue.clear();
  const another = aPhone();
  another.stand.fault({ operation: 'WizardSessionFilesList', kind: 'status', status: 503, times: 5 });
  await another.startApp().publishUnlisted();
  await another.startApp().goOn();
  expect([another.count(), screen.queryByRole('alert') !== null]).toEqual([[0, 0, 0], true]);
  await another.startApp().goOn();
  expect([another.count(), screen.queryByRole('alert')]).toEqual([[3, 3, 1], null]);
});

it('tells only once that the server refuses to list the files of a session', async () => {
  const { stand, startApp, count } = aPhone();
  stand.fault({ operation: 'WizardSessionFilesList', kind: 'graphqlError', times: 99 });
  await startApp().publishUnlisted();
  await startApp().goOn();
  expect(screen.queryByRole('alert')).not.toBeNull();
  await dismiss(812);
  await startApp().goOn();
  expect(screen.queryByRole('alert')).toBeNull();
  stand.faults.length = 0;
  await startApp().tryAgain();
  expect(count()).toEqual([3, 3, 1]);
});

it('tells nothing of photos that nobody may have added, and brings them once their list has loaded', async () => {
  const { stand, startApp, count } = aPhone();
  const { signOut, goOn } = startApp();
  await signOut();
  stand.fault({ operation: 'UnloadedPhotos', kind: 'status', status: 503 });
  await goOn().catch(() => {});
  expect(screen.queryByRole('status')).toBeNull();
  await goOn();
  expect(count()).toEqual([3, 3, 1]);
});

it('finds an order by its photos when nobody heard that it was made, and does not look for one that it knows', async () => {
  const { stand, startApp, count } = aPhone();
  await startApp().expect();
  await startApp().goOn();
  expect(count()).toEqual([3, 3, 1]);
  const before = stand.received.requests.length;
  await startApp().goOn();
  expect(stand.received.requests.length).toBe(before);

  await keyValue.clear();
  const another = aPhone();
  const app = another.startApp();
  await app.expect();
  await signIn('43'); // while the order was being created
  await app.publish();
  await app.goOn();
  expect(another.count()).toEqual([0, 0, 0]);
  await signIn('42');
  await another.startApp().goOn();
  expect(another.count()).toEqual([3, 3, 1]);
});

it('asks before it reports again, when an answer was lost', async () => {
  const { stand, startApp, count } = aPhone();
  stand.fault({ operation: 'WizardSessionFilesUpload', kind: 'lostReply' });
  const app = startApp();
  await app.publish();
  expect([count(), screen.queryByRole('alert')]).toEqual([[3, 3, 1], expect.anything()]);
  await app.tryAgain();
  expect([count(), screen.queryByRole('alert')]).toEqual([[3, 3, 1], null]);
});

it('gives up without a network, and goes on by itself at the next start', async () => {
  const { stand, startApp, count } = aPhone();
  const offline = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  stand.fault({ kind: 'lostReply', times: 5 });
  const app = startApp();
  await app.publish();
  expect([count(), screen.queryByRole('alert')]).toEqual([[0, 4, 0], expect.anything()]);
  await dismiss(812); // iPhones do this when a notification is pressed
  await expect(app.tryAgain()).rejects.toThrow('Network request failed');
  expect(screen.queryByRole('alert')).not.toBeNull();
  offline.mockRestore();
  expect(await isUploadCutOff()).toBe(true);
  await startApp().goOn();
  expect([count(), screen.queryByRole('alert')]).toEqual([[3, 7, 1], null]);
});

it('takes an answer with an error for a failure, and does not ask again', async () => {
  const { photos, files, startApp, count } = aPhone();
  files.set(photos[0]!.url, '');
  await startApp().publish();
  expect([count(), await getPhotoStatus(photos[0]!)]).toEqual([[2, 3, 1], 'ERROR']);
});

it('reports to a later session of the order what the first one was not told', async () => {
  const { stand, photos, startApp, count } = aPhone();
  stand.fault({ operation: 'WizardSessionFilesUpload', kind: 'graphqlError' });
  await startApp().publish();
  stand.world.sessionFiles = [];
  for (const photo of photos) attachFile(stand.world, 'later', photo);
  await startApp().publish('later');
  expect(count()).toEqual([3, 3, 2]);
});

it.each([
  ['is out of order', { operation: 'WizardFileUpload', status: 502 }],
  ['is too busy', { operation: 'WizardFileUpload', status: 429 }],
  ['cannot renew the session', { path: '/brel/v2/auth/renew', status: 503 }],
])('goes on by itself after the server %s', async (_why, fault) => {
  const { stand, startApp, count } = aPhone();
  if ('path' in fault) stand.setSessions({ expire: true });
  stand.fault({ ...fault, kind: 'status', times: 99 });
  await startApp().publish();
  expect([count()[0], await isUploadCutOff()]).toEqual([0, true]);
  stand.faults.length = 0;
  await startApp().goOn();
  expect(count()[0]).toBe(3);
});

it('goes on by itself when nobody could be told of a failure', async () => {
  const { stand, startApp, count } = aPhone();
  stand.fault({ operation: 'WizardFileUpload', kind: 'graphqlError', times: 4 });
  vi.spyOn(notifications, 'show').mockResolvedValue(false); // the customer doesn't allow notifications
  await startApp().publish();
  expect([count(), await isUploadCutOff()]).toEqual([[2, 6, 1], true]);
  await startApp().goOn();
  expect(count()).toEqual([3, 7, 2]);
});

it('sends and shows nothing of one customer to another, and goes on when the first is back', async () => {
  const { stand, startApp, count } = aPhone();
  stand.world.customers.push(aCustomer({ id: '43' }));
  stand.fault({ operation: 'WizardFileUpload', kind: 'lostReply' });
  pauses.mockImplementationOnce(() => void signIn('43'));
  await startApp().publish();
  await startApp().goOn();
  await startApp().tryAgain();
  expect([count(), screen.queryByRole('status'), screen.queryByRole('alert')]).toEqual([
    [0, 1, 0],
    null,
    null,
  ]);

  await signIn('42');
  await startApp().goOn();
  expect(count()).toEqual([3, 4, 1]);
  const senders = stand.received.requests
    .filter(({ operation }) => operation!.endsWith('Upload'))
    .map(({ headers }) => readCustomerId(headers.authorization!));
  expect(new Set(senders)).toEqual(new Set(['42']));
});

it('leaves a failure to its own customer, and tells them again', async () => {
  const { stand, startApp, count } = aPhone();
  const refuseOne = () => stand.fault({ operation: 'WizardFileUpload', kind: 'graphqlError', times: 4 });
  refuseOne();
  const app = startApp();
  await app.publish();
  expect(screen.queryByRole('alert')).not.toBeNull();
  await deleteToken();
  await app.goOn();
  expect(screen.queryByRole('alert')).toBeNull();
  await signIn('42');
  refuseOne();
  await app.goOn();
  expect([count(), screen.queryByRole('alert')]).toEqual([[2, 10, 1], expect.anything()]);
});

it('goes on with what an older version has stored, for the customer whose order it is', async () => {
  const { stand, photos, startApp, count } = aPhone();
  const filesList = structuredClone(stand.world.sessionFiles);
  const batch = { orderId: 812, sessionId: 'session-812', domain: 'UK', data: [], filesList };
  await set('wizardSessionFiles/batchUploadStorage', JSON.stringify({ 812: batch }));
  await setPhotoStatus(photos[0]!, 'LOADING');
  stand.world.customers.push(aCustomer({ id: '43' }));
  await signIn('43');
  await startApp().goOn();
  expect(count()).toEqual([0, 0, 0]);
  await signIn('42');
  await startApp().goOn();
  expect(count()).toEqual([3, 3, 1]);
});

it('goes on although what it has stored of other orders is damaged', async () => {
  const { stand, startApp, count } = aPhone();
  const filesList = structuredClone(stand.world.sessionFiles);
  const whole = {
    orderId: 812,
    sessionId: 'session-812',
    domain: 'UK',
    data: [],
    filesList,
    customerId: '42',
  };
  const batches = { 1: null, 2: { orderId: 2, customerId: '42' }, 812: { ...whole, next: {} } };
  await set('wizardSessionFiles/batchUploadStorage', JSON.stringify(batches));
  await startApp().goOn();
  expect(count()).toEqual([3, 3, 1]);
});

it.each([
  ['another order', 798, 'session-798', [4, 5, 2]],
  ['a change of the same order', 812, 'later', [4, 5, 1]],
])('keeps %s, which waits for its turn, when the app stops', async (_text, orderId, session, expected) => {
  const { stand, photos, files, startApp, count } = aPhone();
  const added = { orderId, url: 'data:,photo/IMG_4.jpg' };
  const present = [...photos.filter((photo) => photo.orderId === orderId), added];
  files.set(added.url, 'photo');
  for (const photo of present) attachFile(stand.world, session, photo);
  stand.fault({ operation: 'WizardFileUpload', kind: 'hang' });
  const { publish } = startApp();
  void publish();
  void publish(session, present);
  await expect.poll(() => stand.faults).toEqual([]);
  await startApp().goOn();
  expect(count()).toEqual(expected);
});

it.each(['before', 'meanwhile'])(
  'goes on with a change of an order whose photo was refused %s',
  async (when) => {
    const { stand, photos, steps, startApp, stopAt, count } = aPhone();
    for (const photo of photos) attachFile(stand.world, 'later', photo);
    stand.fault({ operation: 'WizardFileUpload', kind: 'graphqlError', times: 4 });
    const app = startApp();
    const first = app.publish();
    if (when === 'before') {
      await first;
      await stopAt(steps.length + 2, app.publish('later')); // the change has only been stored
    } else {
      stand.fault({ operation: 'WizardSessionFilesList', kind: 'status', status: 503, times: 4 });
      await Promise.all([first, app.publishUnlisted('later')]);
    }
    await startApp().goOn();
    expect(count()).toEqual([3, 7, 2]);
  },
);

it('brings the photos although nothing more can be stored', async () => {
  const { startApp, count } = aPhone();
  vi.spyOn(keyValue, 'set').mockRejectedValue(new Error('Full'));
  vi.spyOn(logger, 'error').mockReturnValue();
  await startApp().publish();
  expect([count(), screen.queryByRole('status')]).toEqual([[3, 3, 1], null]);
});

it('does not bring a photo that the customer has taken out after it failed', async () => {
  const { stand, photos, startApp, count } = aPhone();
  stand.fault({ operation: 'WizardFileUpload', kind: 'graphqlError', times: 4 });
  const app = startApp();
  await app.publish('session-812', [photos[0]!]);
  Object.assign(
    stand.world.orders.find(({ id }) => id === '812')!,
    { sessionId: 'later' },
  );
  await app.publish('later', []);
  await startApp().goOn();
  expect([count(), screen.queryByRole('alert')]).toEqual([[0, 4, 0], null]);
});

it('passes over photos that are done, and those whose files are gone', async () => {
  const { photos, files, startApp, count } = aPhone();
  await setPhotoStatus(photos[0]!, 'DOWNLOADED');
  await setPhotoStatus(photos[1]!, 'ERROR');
  files.delete(photos[2]!.url);
  await startApp().publish();
  expect(count()).toEqual([1, 1, 1]);
  expect(await Promise.all(photos.map(getPhotoStatus))).toEqual(['DOWNLOADED', 'DOWNLOADED', 'SKIPPED']);
});

it('tells of a photo whose session nobody knows any more', async () => {
  const { startApp, count } = aPhone();
  await set('wizardSessionFiles/batchUploadStorage', 'broken');
  await startApp().tryAgain();
  expect([count(), screen.queryByRole('alert')]).toEqual([[0, 0, 0], expect.anything()]);
});
