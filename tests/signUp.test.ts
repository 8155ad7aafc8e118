// Signing up as a new customer.
import type { Page } from 'playwright-core';
import type { Stand } from '../stand/start';
import { onPhone, tap } from './phone';
import { aPicture, pickFiles } from './pickFiles';
import { askForCode, typeCode, typePhone } from './signIn';

const press = (page: Page, name: string) => tap(page.getByRole('button', { name, exact: true }));
const main = (page: Page) => page.getByText('Добрый день, Нина');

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
  await tap(page.getByText('Москва'));
  await choosePhoto(page, stand);
  await page.getByText('Сразу узнавайте о сообщениях специалистов').waitFor();
  await press(page, 'Продолжить');
  const card = page.getByTestId('profile_name');
  await card.getByText('Нина').waitFor();
  await card.locator(`img[src^="${stand.url}"]`).waitFor({ state: 'attached' });
  await press(page, 'Всё хорошо');
  await main(page).waitFor();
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
    await main(page).waitFor();
    await page.reload();
    await main(page).waitFor();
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
  await main(page).waitFor();

  const told = page.waitForResponse((answer) => /query Client\b/.test(answer.request().postData() ?? ''));
  deliver();
  await told;
  await page.reload();
  await main(page).waitFor();
});
