// Picking files with the browser's own dialogs.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { onPhone } from './phone';
import { aPicture, pickFiles } from './pickFiles';

const withPicker = onPhone.extend({ web: 'dist/kit', path: '/?show=FilePicker.Cropped' });

async function pick(page: Page, row: string, file: Parameters<typeof pickFiles>[2]) {
  await page.getByRole('button', { name: 'Прикрепить' }).click();
  await pickFiles(page, () => page.getByRole('button', { name: row }).click(), file);
}

withPicker('a document is picked, and the sheet goes', async ({ page }) => {
  const plan = { name: 'План.pdf', mimeType: 'application/pdf', buffer: Buffer.from('plan') };
  await pick(page, 'Файлы', plan);
  await page.getByText('План.pdf, application/pdf, 4 Б').waitFor();
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
});

withPicker('a photo is cropped to the frame of the app', async ({ page, stand }) => {
  await pick(page, 'Галерея', await aPicture(stand, 'Ванная.png'));
  await page.getByRole('button', { name: 'Сохранить' }).click();

  const photo = page.getByAltText('Ванная.jpg');
  const size = await photo.evaluate(async (shown: HTMLImageElement) => {
    await shown.decode();
    return [shown.naturalWidth, shown.naturalHeight];
  });
  expect(size).toEqual([1002, 1336]);
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
});
