import { expect } from 'vitest';
import { onPhone } from './phone';
import type { rooms as Rooms } from './rooms';

declare const rooms: typeof Rooms;

const inRooms = onPhone.extend({ web: 'dist/rooms', isSignedIn: true });

inRooms('the keyboard of a small phone leaves the field of a chat free', async ({ page }) => {
  const phone = { width: 360, height: 640 };
  const keyboardHeight = 300;
  await page.setViewportSize(phone);
  await page.reload();
  await page.evaluate(() => rooms.show('screens-above-keyboard'));
  await page.getByRole('heading', { name: 'Добрый день, Анна' }).waitFor();
  await page.evaluate(() => rooms.open('orders/chat', { orderId: '812', chatId: '8121001' }));
  const field = page.getByPlaceholder('Написать сообщение...');
  await field.fill('Когда приедете?');
  await page.evaluate(() => rooms.tellOfKeyboard());
  const roomBelow = async () => {
    const { y, height } = (await field.boundingBox())!;
    return phone.height - y - height;
  };
  await expect.poll(roomBelow).toBeGreaterThan(keyboardHeight);
  expect(await roomBelow()).toBeLessThan(keyboardHeight + 20);
});
