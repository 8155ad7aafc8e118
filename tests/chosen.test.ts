// An order with a chosen specialist.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { changeOrder } from '../stand/order/changeOrder';
import { onPhone, tap } from './phone';
import { restOf } from './sheets';

const signedIn = onPhone.extend({ isSignedIn: true });

const press = (page: Page, text: string) => page.getByText(text).last().click();
const openSheets = (page: Page) => () => page.getByRole('dialog').count();

signedIn('each sheet over an order closes alone, however it is closed', async ({ page, stand }) => {
  const order = changeOrder(stand.world, { id: '812', repliedIds: ['1001'], appointedId: '1001' });
  await tap(page.getByRole('link', { name: order.title }));
  const ways: [tile: string | RegExp, text: string, close: () => Promise<void>][] = [
    ['Лесная ул., 7', 'Скопировать адрес', () => page.keyboard.press('Escape')],
    ['18:00–20:00', 'Обсудить дату с велто', () => press(page, 'Добавить в календарь')],
    [/^Кому платить/, 'Как оплатить заказ?', () => press(page, 'Понятно')],
    ['Как заключить договор?', 'Шаблон договора', () => page.touchscreen.tap(195, 60)],
    ['Нужен другой велто', 'Отказаться', () => press(page, 'Оставить')],
  ];
  for (const [tile, text, close] of ways) {
    await tap(page.getByText(tile).first());
    await restOf(page, text);
    await close();
    await expect.poll(openSheets(page)).toBe(0);
    await page.getByText('Написать специалисту').waitFor();
  }
});

signedIn('unfolded replies begin in the middle of the screen', async ({ page, stand }) => {
  const order = changeOrder(stand.world, { id: '812', repliedIds: ['1001', '1005'], appointedId: '1001' });
  await tap(page.getByRole('link', { name: order.title }));
  await page.getByText('Нужен другой велто').waitFor();
  const title = page.getByText('Предложения', { exact: true }).last();
  await title.click();
  await expect.poll(async () => Math.round(((await title.boundingBox())?.y ?? 0) / 100)).toBe(4);
  const suitable = page.getByText('Подходящие специалисты');
  expect(await suitable.evaluate((block) => block.checkVisibility({ opacityProperty: true }))).toBe(true);
});
