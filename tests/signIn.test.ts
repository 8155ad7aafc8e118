// The way in: as a customer, and as somebody new.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import type { Stand } from '../stand/start';
import { onPhone } from './phone';
import { aPicture, pickFiles } from './pickFiles';
import { askForCode, typeCode, typePhone } from './signIn';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const main = (page: Page, name: string) => page.getByText(`Добрый день, ${name}`);

async function comeToName(page: Page, stand: Stand) {
  await askForCode(page, '9012345678');
  await typeCode(page, stand);
  await page.locator('[data-testid=auth_registration_name]:focus').waitFor();
}
async function choosePhoto(page: Page, stand: { url: string }) {
  const photo = await aPicture(stand, 'Я.png');
  await pickFiles(page, () => page.getByTestId('auth_upload_photo').click(), photo);
  await press(page, 'Сохранить');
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
  await typeCode(page, stand);

  await main(page, 'Анна').waitFor();
  await page.reload();
  await main(page, 'Анна').waitFor();
});

const newPhone = onPhone.extend({ isNew: true });

newPhone('a newcomer registers in one go', async ({ page, stand }) => {
  stand.reset('newcomer');
  await page.reload();
  await comeToName(page, stand);
  await press(page, 'Продолжить');
  await page.getByText('Введите имя').waitFor();
  const name = page.getByTestId('auth_registration_name');
  await name.fill(' Нина ');
  await name.press('Enter');
  await page.getByText('Москва').click();
  await choosePhoto(page, stand);
  await page.getByText('Сразу узнавайте о сообщениях специалистов').waitFor();
  await press(page, 'Продолжить');
  const card = page.getByTestId('profile_name');
  await card.getByText('Нина').waitFor();
  await card.locator(`img[src^="${stand.url}"]`).waitFor({ state: 'attached' });
  await press(page, 'Всё хорошо');
  await main(page, 'Нина').waitFor();
});

newPhone(
  'who closes the app begins anew without a session, and goes on with one',
  async ({ page, stand }) => {
    await typePhone(page, '901');
    await page.reload();
    await askForCode(page, '9012345678');
    await page.reload();
    await comeToName(page, stand);
    await page.reload();
    await comeToName(page, stand);
    await page.keyboard.type('Нина');
    await page.keyboard.press('Enter');
    for (const [title, goOn] of [
      ['Добавьте ваше фото', 'Добавлю позже'],
      ['Сразу узнавайте о сообщениях специалистов', 'Продолжить'],
      ['Так вас будут видеть специалисты', 'Всё хорошо'],
    ] as const) {
      await page.getByText(title).waitFor();
      await page.reload();
      await page.getByText(title).waitFor();
      await press(page, goOn);
    }
    await main(page, 'Нина').waitFor();
    await page.reload();
    await main(page, 'Нина').waitFor();
  },
);

onPhone(
  'who closes the app instead of choosing a city is signed in all the same',
  async ({ page, stand }) => {
    stand.reset('nocity');
    await page.reload();
    await askForCode(page, '9161234567');
    await typeCode(page, stand);
    await page.getByText('Где искать').waitFor();
    await page.reload();
    await main(page, 'Анна').waitFor();
  },
);

onPhone.extend({ complaint: /ERR_INTERNET_DISCONNECTED/ })(
  'a code is sent again that was lost with the network',
  async ({ page, stand }) => {
    const apology = page.getByText('Проверьте подключение к интернету и попробуйте ещё раз.');
    const network = page.context();
    await typePhone(page, '9161234567');
    await network.setOffline(true);
    await page.keyboard.press('Enter');
    await apology.waitFor();
    await apology.waitFor({ state: 'hidden' });
    await network.setOffline(false);
    await askForCode(page);

    await network.setOffline(true);
    await typeCode(page, stand);
    await apology.waitFor();
    await network.setOffline(false);
    await page.keyboard.press('Enter');
    await main(page, 'Анна').waitFor();
  },
);

onPhone('a photo that arrives late calls nobody back', async ({ page, stand }) => {
  await comeToName(page, stand);
  await page.keyboard.type('Нина');
  await page.keyboard.press('Enter');
  let deliver = () => {};
  await page.route('**/graphql', async (route) => {
    if (route.request().headers()['content-type']?.startsWith('multipart'))
      await new Promise<void>((delivered) => (deliver = delivered));
    await route.continue();
  });
  await choosePhoto(page, stand);
  await press(page, 'Добавлю позже');
  await press(page, 'Всё хорошо');
  await main(page, 'Нина').waitFor();

  const told = page.waitForResponse((answer) => /query Client\b/.test(answer.request().postData() ?? ''));
  deliver();
  await told;
  await page.reload();
  await main(page, 'Нина').waitFor();
});
