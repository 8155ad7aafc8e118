// Sheets under a finger, in screens of their own, as the app shows them.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { drag, swipe } from './finger';
import { onPhone } from './phone';

const withSheets = onPhone.extend({ web: 'dist/kit', path: '/?show=Sheets' });
const withMotion = withSheets.extend({ reducedMotion: 'no-preference' });

const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const openSheets = (page: Page) => () => page.getByRole('dialog').count();

/** How far down the page a text is, once it has come to rest. */
async function restOf(page: Page, text: string): Promise<number> {
  let last = Infinity;
  const isAtRest = async () => {
    const { y } = (await page.getByText(text, { exact: true }).boundingBox()) ?? { y: Infinity };
    const isSame = y === last && y < 844;
    last = y;
    return isSame;
  };
  await expect.poll(isAtRest).toBe(true);
  return last;
}

withMotion.for([
  ['LongList', 'Специалист 1'],
  ['AsHighAsItsContent', 'Специалист больше не нужен?'],
] as const)(
  '%s: follows the finger, comes back when it is let go at rest, and goes when it is flung',
  async ([sheet, text], { page }) => {
    await open(page, sheet);
    const place = await restOf(page, text);
    const from = place + 10;

    const lift = await drag(page, { from, to: from + 80, ms: 100 });
    expect(await restOf(page, text)).toBeGreaterThan(place + 50);
    await lift(100);
    expect(await restOf(page, text)).toBe(place);

    await swipe(page, { from, to: from + 100, ms: 150 });
    await expect.poll(openSheets(page)).toBe(0);
  },
);

withMotion('a swipe over a list moves the sheet up, then scrolls, and back again', async ({ page }) => {
  await open(page, 'WithField');
  const sheet = () => restOf(page, 'Адрес');
  const row = () => restOf(page, 'Специалист 6');
  const lowest = await sheet();

  await swipe(page, { from: 700, to: 450 });
  const highest = await sheet();
  expect(highest).toBeLessThan(lowest - 300);
  const unscrolled = await row();

  await swipe(page, { from: 700, to: 600 });
  expect(await row()).toBeLessThan(unscrolled - 50);
  await swipe(page, { from: 300, to: 600 });
  expect([await sheet(), await row()]).toEqual([highest, unscrolled]);

  await swipe(page, { from: 300, to: 600 });
  expect(await sheet()).toBe(lowest);
});

withMotion('one movement brings a list back to its top, and goes on with the sheet', async ({ page }) => {
  await open(page, 'LongList');
  const first = () => restOf(page, 'Специалист 1');
  const place = await first();
  await swipe(page, { from: 600, to: 500 });
  expect(await first()).toBeLessThan(place - 50);

  const lift = await drag(page, { from: 300, to: 600 });
  expect(await first()).toBeGreaterThan(place + 50);
  await lift();
  expect(await first()).toBe(place);
});

withMotion('a mouse that drags a sheet by a button does not press it', async ({ page }) => {
  await open(page, 'AsHighAsItsContent');
  const place = await restOf(page, 'Подробнее');
  await page.mouse.move(100, place);
  await page.mouse.down();
  await page.mouse.move(100, place + 60, { steps: 5 });
  expect(await restOf(page, 'Подробнее')).toBeGreaterThan(place + 30);
  await page.mouse.up();
  expect(await restOf(page, 'Подробнее')).toBe(place);
});

withMotion('a double tap beside a sheet does not bring it back', async ({ page }) => {
  await open(page, 'AsHighAsItsContent');
  await restOf(page, 'Специалист больше не нужен?');
  await page.mouse.dblclick(195, 100, { delay: 80 });
  await expect.poll(openSheets(page)).toBe(0);
});

withSheets('grows with its content', async ({ page }) => {
  await open(page, 'AsHighAsItsContent');
  const place = await restOf(page, 'Специалист больше не нужен?');
  await page.getByText('Подробнее').click();
  expect(await restOf(page, 'Специалист больше не нужен?')).toBeLessThan(place - 100);
  expect(await restOf(page, 'Короче')).toBeLessThan(844 - 60);
});

withSheets('Escape and a tap beside a sheet close the upper one only', async ({ page }) => {
  const closeProfile = page.getByRole('button', { name: 'Закрыть профиль' });
  await open(page, 'Profile');
  for (const close of [() => page.keyboard.press('Escape'), () => page.touchscreen.tap(195, 100)]) {
    await open(page, 'Отказаться');
    await restOf(page, 'Оставить');
    expect(await closeProfile.count()).toBe(0);
    await close();
    await closeProfile.waitFor();
  }
  await page.keyboard.press('Escape');
  await expect.poll(openSheets(page)).toBe(0);
});

withSheets('Escape closes a sheet from its text field, too', async ({ page }) => {
  await open(page, 'WithField');
  await page.getByRole('textbox').focus();
  await page.keyboard.press('Escape');
  await expect.poll(openSheets(page)).toBe(0);
});
