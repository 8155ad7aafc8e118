// What closes a sheet and what doesn't, apart from dragging it.
import { expect } from 'vitest';
import { open, openSheets, restOf, withMovements, withSheets } from './sheets';

withMovements('a mouse that drags a sheet by a button does not press it', async ({ page }) => {
  await open(page, 'AsHighAsItsContent');
  const place = await restOf(page, 'Подробнее');
  await page.mouse.move(100, place);
  await page.mouse.down();
  await page.mouse.move(100, place + 60, { steps: 5 });
  expect(await restOf(page, 'Подробнее')).toBeGreaterThan(place + 30);
  await page.mouse.up();
  expect(await restOf(page, 'Подробнее')).toBe(place);
});

withMovements('a double tap beside a sheet does not bring it back', async ({ page }) => {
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

withSheets('however long its content is, a sheet stays below the status bar', async ({ page }) => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 60 } });
  await page.setViewportSize({ width: 390, height: 300 });
  await open(page, 'AsHighAsItsContent');
  // `click` would first scroll to the button, and the heading out of its place.
  await page.getByText('Подробнее').dispatchEvent('click');
  expect(await restOf(page, 'Специалист больше не нужен?')).toBeGreaterThan(60 + 40);
});
