import { expect } from 'vitest';
import { read, say } from '../stand/chat/changeChat';
import { onPhone } from './phone';
import type { testApp as TestApp } from './testApp';

declare const testApp: typeof TestApp;

const inTestApp = onPhone.extend({ web: 'dist/testApp', isSignedIn: true });

inTestApp('the keyboard of a small phone leaves the field of a chat free', async ({ page }) => {
  const phone = { width: 360, height: 640 };
  const keyboardHeight = 300;
  await page.setViewportSize(phone);
  await page.reload();
  await page.evaluate(() => testApp.show('screens-above-keyboard'));
  await page.getByRole('heading', { name: 'Добрый день, Анна' }).waitFor();
  await page.evaluate(() => testApp.open('orders/chat', { orderId: '812', chatId: '8121001' }));
  const field = page.getByPlaceholder('Написать сообщение...');
  await field.fill('Когда приедете?');
  await page.evaluate(() => testApp.tellOfKeyboard());
  const roomBelow = async () => {
    const { y, height } = (await field.boundingBox())!;
    return phone.height - y - height;
  };
  await expect.poll(roomBelow).toBeGreaterThan(keyboardHeight);
  expect(await roomBelow()).toBeLessThan(keyboardHeight + 20);

  // A link is a single long word.
  const address = `https://example.com/${'catalogue'.repeat(12)}`;
  await field.fill(address);
  await page.getByRole('button', { name: 'Отправить', exact: true }).click();
  const sent = page.getByText(address).and(page.locator(':not(textarea)')).last();
  const right = async () => {
    const { x, width } = (await sent.boundingBox())!;
    return x + width;
  };
  await expect.poll(right).toBeLessThan(phone.width);
});

inTestApp('whoever scrolls up in a long chat gets to its beginning', async ({ page, stand }) => {
  const { world } = stand;
  const order = world.orders.find(({ id }) => id === '812')!;
  for (let count = 1; count <= 70; count++) say(world, order, '1001', { text: `Вариант ${count}` });
  read(
    world,
    world.chats.find(({ id }) => id === '8121001')!,
    'CLIENT',
  );
  await page.reload();
  await page.evaluate(() => testApp.show('screens'));
  await page.getByRole('heading', { name: 'Добрый день, Анна' }).waitFor();
  await page.evaluate(() => testApp.open('orders/chat', { orderId: '812', chatId: '8121001' }));
  await page.getByText('Вариант 70').last().waitFor();
  // The reader reaches the oldest loaded message while the chat is being refreshed. The next refresh then interrupts the
  // loading of older ones.
  const operation = 'ChatWidgetMessengerChatMessages';
  stand.fault({ operation, kind: 'slow', ms: 1500 });
  stand.fault({ operation, kind: 'late', ms: 1500 });
  stand.cut();
  await page.mouse.move(200, 400);
  const scrollUp = async () => {
    await page.mouse.wheel(0, -200);
    return page.getByText('Вариант 1', { exact: true }).count();
  };
  const areOlderRequested = () => JSON.stringify(stand.received.requests).includes('"messageId"');
  await expect.poll(() => scrollUp().then(areOlderRequested)).toBe(true);
  stand.cut();
  await expect.poll(scrollUp).toBe(1);
});

inTestApp('the messages keep their room when the buttons below them come', async ({ page, stand }) => {
  await page.evaluate(() => testApp.show('screens'));
  await page.getByRole('heading', { name: 'Добрый день, Анна' }).waitFor();
  stand.fault({ operation: 'MessengerChatsActions', kind: 'slow', ms: 2000 });
  await page.evaluate(() => testApp.open('orders/chat', { orderId: '812', chatId: '8121001' }));
  const list = page.getByTestId('chat_list_scroll_view');
  const height = async () => (await list.boundingBox())!.height;
  const atFirst = await height();
  await page.getByRole('button', { name: 'Выбрать', exact: true }).waitFor();
  expect(await height()).toBe(atFirst);
});
