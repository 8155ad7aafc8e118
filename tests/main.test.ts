// The main screen: archiving and restoring orders, and opening one.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { swipe } from './finger';
import { onPhone, tap, untilTapsWork } from './phone';

const signedIn = onPhone.extend({ isSignedIn: true });
const order = (page: Page) => page.getByRole('link', { name: /Заменить смеситель/ });

/** Far enough for the card to be removed. */
async function pullAside(page: Page) {
  await order(page).tap({ trial: true }); // once its skeleton has disappeared
  const { y } = (await order(page).boundingBox())!;
  await swipe(page, { y: y + 20, from: 370, to: 40 });
  await order(page).waitFor({ state: 'detached' });
}

signedIn('an order is taken off the screen and brought back, twice', async ({ page, stand }) => {
  const { world } = stand;
  await order(page).waitFor();
  for (let round = 0; round < 2; round++) {
    await pullAside(page);
    await page.getByText('Отменить').click();
    await order(page).waitFor();
    expect(world.orders.find(({ id }) => id === '812')!.isArchived).toBe(false);
  }
});

signedIn('a card is pulled by its stars too, and a tapped one opens the review', async ({ page }) => {
  const star = page.getByRole('radio', { name: '4 из 5' });
  await star.tap({ trial: true });
  const { y } = (await star.boundingBox())!;
  await swipe(page, { y: y + 20, from: 300, to: 180 });
  await page.getByText('Убрать').waitFor();
  await tap(star);
  await page.getByText('Оцените работу специалиста').waitFor();
});

signedIn.extend({ complaint: /ERR_INTERNET_DISCONNECTED/ })(
  'an order that was taken off without a network comes back with it',
  async ({ page }) => {
    await order(page).waitFor();
    await page.context().setOffline(true);
    await pullAside(page);
    await page.getByText('У нас что-то сломалось').waitFor();
    await page.context().setOffline(false);
    await order(page).waitFor();
  },
);

signedIn.extend({ reducedMotion: 'no-preference' })(
  'whoever leaves an order before it has opened can go on at once',
  async ({ page }) => {
    await order(page).tap({ trial: true });
    await untilTapsWork(page);
    const { x, y } = (await order(page).boundingBox())!;
    await page.touchscreen.tap(x + 20, y + 20);
    await page.waitForURL(/detail/);
    await page.goBack();
    await tap(page.getByTestId('geoSelector'));
    await page.getByText('Где искать').waitFor();
  },
);

signedIn.extend({ reducedMotion: 'no-preference' })(
  'a second tap on a city does not open the order behind the list',
  async ({ page }) => {
    await tap(page.getByTestId('geoSelector'));
    const city = page.getByText('Челябинск', { exact: true });
    await city.tap({ trial: true });
    await untilTapsWork(page);
    const { x, y } = (await city.boundingBox())!;
    await page.touchscreen.tap(x + 20, y + 5);
    await page.waitForTimeout(500);
    await page.touchscreen.tap(x + 20, y + 5);
    await page.getByText('Город изменен').waitFor();
    await tap(page.getByTestId('geoSelector')); // would be covered by the order
    await page.getByText('Где искать').waitFor();
  },
);
