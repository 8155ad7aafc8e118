// Moving and zooming pictures by touch.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { spread, swipe } from './finger';
import { onPhone } from './phone';

const withPictures = onPhone.extend({ web: 'dist/kit', path: '/?show=ImageGallery' });

const placeOf = async (page: Page) => (await page.getByRole('slider').locator('img').first().boundingBox())!;

withPictures('a picture is zoomed, looked around in, and swiped away', async ({ page }) => {
  const width = async () => Math.round((await placeOf(page)).width);
  await expect.poll(width).toBe(358);

  await spread(page, { x: 195, y: 392 }, { from: 100, to: 250 });
  await expect.poll(width).toBeGreaterThan(500);
  const { x } = await placeOf(page);
  await swipe(page, { y: 392, from: 200, to: 100 });
  expect((await placeOf(page)).x).toBeLessThan(x - 50);
  expect(await page.getByText('1 из 3').count()).toBe(1);

  await page.touchscreen.tap(195, 392);
  await page.touchscreen.tap(195, 392);
  await expect.poll(width).toBe(358);
  await swipe(page, { from: 300, to: 600, ms: 200 });
  await page.getByRole('button', { name: 'Открыть' }).waitFor();
});
