// Elements that move between two screens, with a clock controlled by the test.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { drag, swipe } from './finger';
import { onPhone } from './phone';

const start = new Date('2027-01-01T10:00');

const moving = onPhone.extend({ web: 'dist/kit', reducedMotion: 'no-preference' });
const withClock = moving.extend<{ wait: (ms: number) => Promise<void> }>({
  wait: async ({ page }, give) => {
    await page.clock.install({ time: start });
    await page.reload();
    await page.getByRole('button').first().waitFor();
    await page.waitForLoadState('networkidle');
    await page.clock.pauseAt(start.getTime() + 60_000);
    await give(async (ms) => {
      for (let gone = 0; gone < ms; gone += 50) {
        await page.clock.runFor(50);
        await page.waitForTimeout(20); // React uses the real clock
      }
    });
  },
});
const betweenPhotos = withClock.extend({ path: '/?show=GalleryFullScreen.FromRow' });
const betweenOrders = withClock.extend({ path: '/?show=OrderCardFlight' });

const tap = (page: Page, name: string) =>
  page.getByRole('button', { name }).or(page.getByRole('link', { name })).tap();
const isAway = (page: Page, name: string) =>
  page
    .getByRole('button', { name, includeHidden: true })
    .evaluate((element) => getComputedStyle(element.firstElementChild!).opacity === '0');
const isDrawn = (page: Page, name: string) =>
  page.getByRole('link', { name, includeHidden: true }).evaluate((element) => element.checkVisibility());

betweenPhotos(
  'a photo grows into the gallery, and the last one shown goes back to its place',
  async ({ page, wait }) => {
    const before = await page.screenshot();
    await tap(page, 'photo 0');
    await wait(150);
    expect(await isAway(page, 'photo 0')).toBe(true);
    await wait(1000);
    for (const _photo of [1, 2]) {
      await swipe(page, { y: 400, from: 300, to: 60, ms: 150 });
      await wait(1000);
    }
    await swipe(page, { from: 300, to: 600 });
    await wait(100);
    expect([await isAway(page, 'photo 0'), await isAway(page, 'photo 2')]).toEqual([false, true]);
    await wait(1000);
    expect(await page.screenshot()).toEqual(before);
  },
);

betweenOrders('a card becomes a screen, which is dragged back into it', async ({ page, wait }) => {
  const before = await page.screenshot();
  await tap(page, 'Заменить смеситель');
  await wait(1500);
  const open = await page.screenshot();
  expect(await isDrawn(page, 'Заменить смеситель')).toBe(false);
  const letGo = await drag(page, { from: 60, to: 200 });
  await wait(50);
  expect(await isDrawn(page, 'Заменить смеситель')).toBe(true);
  await letGo();
  await wait(1000);
  expect(await page.screenshot()).toEqual(open);
  const lift = await drag(page, { from: 60, to: 330 }); // closes without releasing the finger
  await wait(1500);
  await lift();
  expect(await page.screenshot()).toEqual(before);
});

betweenOrders.for([
  ['left', ['Назад'], { travelsOn: true }],
  ['covered', ['Опрос', 'Закрыть', 'Назад'], { travelsOn: false }],
  ['removed', ['Чат', 'Убрать заказ', 'Закрыть'], { travelsOn: false }],
] as const)(
  'after an order was %s before it had opened, all is in its place and can be touched',
  async ([, [first, ...others], { travelsOn }], { page, wait }) => {
    const before = await page.screenshot();
    await tap(page, 'Заменить смеситель');
    await wait(150);
    await tap(page, first);
    await wait(50);
    const background = page.getByTestId('uiCardOrderCardView').first();
    expect(await background.evaluate((element) => getComputedStyle(element).opacity === '0')).toBe(travelsOn);
    await wait(1500);
    for (const name of others) {
      await tap(page, name);
      await wait(1500);
    }
    expect(await page.screenshot()).toEqual(before);
    await tap(page, 'Собрать шкаф');
    await wait(1500);
    await page.getByText('Предложения').waitFor();
  },
);

const withReducedMotion = betweenOrders.extend({ reducedMotion: 'reduce' });
for (const [how, cards, test] of [
  ['without a flight', ['Без карточки', 'Убрать квартиру'], betweenOrders],
  ['with reduced motion', ['Заменить смеситель'], withReducedMotion],
] as const)
  test(`an order that opens ${how} tells that it is open`, async ({ page, wait }) => {
    const before = await page.screenshot();
    for (const card of cards) {
      await tap(page, card);
      await wait(1000);
      await page.getByText('Предложения').tap();
      await tap(page, 'Назад');
      await wait(1000);
    }
    expect(await page.screenshot()).toEqual(before);
  });
