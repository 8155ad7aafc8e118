// The way in: as a customer, and as somebody new.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import type { Stand } from '../stand/start';
import { onPhone } from './phone';

const lastCode = ({ world }: Stand) => world.codes.at(-1)!.code;
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function askForCode(page: Page, phone: string) {
  const field = page.getByTestId('auth_phone');
  await expect.poll(() => field.inputValue()).toMatch(/^\+7/);
  await page.keyboard.type(phone);
  await press(page, 'Подтвердить');
  await page.locator('[data-testid=auth_pin_input]:focus').waitFor();
}

onPhone('a customer signs in, after a wrong number and a wrong code', async ({ page, stand }) => {
  await askForCode(page, '9010000000');
  await page.getByText('+7 901 000-00-00').waitFor();
  await press(page, 'Назад');

  await askForCode(page, '9161234567');
  await page.getByRole('button', { name: /^Отправить код ещё раз • \d+ сек$/, disabled: true }).waitFor();
  await page.keyboard.type('0000');
  const code = page.locator('[data-testid=auth_pin_input][aria-invalid=true]:focus');
  await code.waitFor();
  expect(await code.inputValue()).toBe('0000');
  await page.keyboard.type(lastCode(stand));

  await page.getByText('Добрый день, Анна').waitFor();
  await page.reload();
  await page.getByText('Добрый день, Анна').waitFor();
});

onPhone.extend({ isNew: true })(
  'a newcomer registers, and goes on where the app was closed',
  async ({ page, stand }) => {
    stand.reset('newcomer');
    await page.reload();
    await askForCode(page, '9012345678');
    await page.keyboard.type(lastCode(stand));
    await press(page, 'Продолжить');
    await page.getByText('Введите имя').waitFor();
    const name = page.getByTestId('auth_registration_name');
    await name.fill(' Нина ');
    await name.press('Enter');
    await page.getByText('Москва').click();

    await page.getByText('Добавьте ваше фото').waitFor();
    await page.reload();
    const picture = await fetch(`${stand.url}/1.x/?ll=37.6,55.7&size=650,450&z=14&l=map`);
    const buffer = Buffer.from(await picture.arrayBuffer());
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('auth_upload_photo').click();
    await (await chooser).setFiles({ name: 'Я.png', mimeType: 'image/png', buffer });
    await press(page, 'Сохранить');

    await page.getByText('Сразу узнавайте о сообщениях специалистов').waitFor();
    await page.reload();
    await press(page, 'Продолжить');
    await page.getByTestId('profile_name').getByText('Нина').waitFor();
    await page.getByTestId('profile_name').locator(`img[src^="${stand.url}"]`).waitFor({ state: 'attached' });
    await press(page, 'Всё хорошо');
    await page.getByText('Добрый день, Нина').waitFor();
    await page.reload();
    await page.getByText('Добрый день, Нина').waitFor();
  },
);
