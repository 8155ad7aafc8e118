// Dragging sheets, each on its own screen as in the app.
import { expect } from 'vitest';
import { drag, swipe } from './finger';
import { open, openSheets, restOf, withMovements } from './sheets';

withMovements.for([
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

withMovements('a swipe over a list moves the sheet up, then scrolls, and back again', async ({ page }) => {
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

withMovements('one movement brings a list back to its top, and goes on with the sheet', async ({ page }) => {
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

withMovements(
  'a list that takes the place of a scrolled one can be pulled down at once',
  async ({ page }) => {
    await open(page, 'Questions');
    await restOf(page, 'Вопрос 1');
    await swipe(page, { from: 600, to: 200 });
    await page.getByRole('button', { name: 'Дальше' }).click();
    const from = await restOf(page, 'Вопрос 2');
    await swipe(page, { from: from + 10, to: from + 310, ms: 150 });
    await expect.poll(openSheets(page)).toBe(0);
  },
);
