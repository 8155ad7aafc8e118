// Files from the browser's own dialogs, which stand behind the picker here.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { onPhone } from './phone';

const withPicker = onPhone.extend({ web: 'dist/kit', path: '/?show=FilePicker.Cropped' });

type File = { name: string; mimeType: string; buffer: Buffer };

async function pick(page: Page, row: string, file: File) {
  await page.getByRole('button', { name: 'Прикрепить' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: row }).click();
  await (await chooser).setFiles(file);
}

withPicker('a document is picked, and the sheet goes', async ({ page }) => {
  const plan = { name: 'План.pdf', mimeType: 'application/pdf', buffer: Buffer.from('plan') };
  await pick(page, 'Файлы', plan);
  await page.getByText('План.pdf, application/pdf, 4 Б').waitFor();
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
});

withPicker('a photo is cropped to the frame of the app', async ({ page, stand }) => {
  const picture = await fetch(`${stand.url}/1.x/?ll=37.6,55.7&size=650,450&z=14&l=map`);
  const buffer = Buffer.from(await picture.arrayBuffer());
  await pick(page, 'Галерея', { name: 'Ванная.png', mimeType: 'image/png', buffer });
  await page.getByRole('button', { name: 'Сохранить' }).click();

  const photo = page.getByRole('img', { name: 'Ванная.jpg' });
  const size = await photo.evaluate(async (shown: HTMLImageElement) => {
    await shown.decode();
    return [shown.naturalWidth, shown.naturalHeight];
  });
  expect(size).toEqual([1002, 1336]);
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
});
