// Uploading an order's photos, as the customer sees it. A special page starts the upload, without the summary and
// its questionnaire.
import { expect } from 'vitest';
import { attachFile } from '../stand/files/filesAnswers';
import { onPhone } from './phone';
import { pickFiles } from './pickFiles';
import { askForCode, typeCode } from './signIn';
import type { testApp as TestApp } from './testApp';

declare const testApp: typeof TestApp;

const withUploads = onPhone.extend({ web: 'dist/testApp', isSignedIn: true });

withUploads(
  'ten photos reach their order, one of them when the customer tries again',
  async ({ page, stand }) => {
    await page.evaluate(() => testApp.show('uploads'));
    const photo = { name: 'IMG.png', mimeType: 'image/png', buffer: Buffer.from('photo') };
    const attach = () => page.getByRole('button', { name: 'Attach' }).click();
    await pickFiles(
      page,
      attach,
      Array.from({ length: 10 }, () => photo),
    );
    await expect.poll(() => stand.world.sessionFiles.length).toBe(10);

    const uploads = () =>
      stand.received.requests.filter(({ operation }) => operation === 'WizardFileUpload').length;
    const operation = 'WizardFileUpload';
    stand.fault({ operation, kind: 'slow', ms: 100 });
    stand.fault({ operation, kind: 'graphqlError', times: 4 });
    stand.fault({ operation, kind: 'slow', ms: 100, times: 9 });
    await page.clock.install(); // the upload is retried every two seconds
    await page.getByRole('button', { name: 'Publish' }).click();
    const progress = page.getByRole('status').filter({ hasText: 'Загружаем фотографии' });
    await progress.waitFor();
    // It can't be closed, so the content below it must remain reachable.
    const takesTouches = (notice: Element) => notice.contains(document.elementFromPoint(innerWidth / 2, 30));
    expect(await progress.evaluate(takesTouches)).toBe(false);
    for (const tried of [2, 3, 4]) {
      await expect.poll(uploads).toBe(tried);
      await page.clock.fastForward(2000);
    }

    const failure = page.getByRole('alert').filter({ hasText: 'Для заказа 812 не получилось' });
    await failure.waitFor();
    expect(await progress.count()).toBe(0);
    expect(stand.world.sessionFiles.filter(({ ofileId }) => !ofileId)).toHaveLength(1);

    await failure.getByRole('button', { name: 'Попробовать снова' }).click();
    await progress.waitFor();
    await progress.waitFor({ state: 'detached' });
    expect([uploads(), stand.world.sessionFiles.every(({ ofileId }) => ofileId)]).toEqual([14, true]);
    expect(await failure.count()).toBe(0);
  },
);

onPhone('an upload that was cut off goes on once its customer signs in', async ({ page, stand }) => {
  const { world } = stand;
  const session = { sessionId: 'session-812', domain: 'UK' };
  attachFile(world, session.sessionId, { url: 'data:,photo' });
  const batch = { ...session, orderId: '812', customerId: '42', data: [], filesList: world.sessionFiles };
  await page.evaluate(
    (text) => localStorage.setItem('app/wizardSessionFiles/batchUploadStorage', text),
    JSON.stringify({ 812: batch }),
  );
  await page.reload();
  await askForCode(page, '9161234567');
  expect(world.uploads).toEqual([]);
  await typeCode(page, stand);
  await expect.poll(() => world.sessionFiles[0]?.ofileId).toBeTruthy();
});
