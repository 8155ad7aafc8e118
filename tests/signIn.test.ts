// Signing in as an existing customer.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { onPhone, tap } from './phone';
import { askForCode, signOut, typeCode, typePhone } from './signIn';

const main = (page: Page) => page.getByText('Добрый день, Анна');

onPhone('a customer signs in, after a wrong number and a wrong code', async ({ page, stand }) => {
  await askForCode(page, '9161234560');
  await page.getByText('+7 916 123-45-60').waitFor();
  await tap(page.getByRole('button', { name: 'Назад', exact: true }));

  await page.locator('[data-testid=auth_phone]:focus').waitFor();
  await page.keyboard.press('Backspace');
  await page.keyboard.type('7');
  await askForCode(page);
  await page.getByRole('button', { name: /^Отправить код ещё раз • \d+ сек$/, disabled: true }).waitFor();
  await page.keyboard.type('0000');
  const code = page.locator('[data-testid=auth_pin_input][aria-invalid=true]:focus');
  await code.waitFor();
  expect(await code.inputValue()).toBe('0000');
  await typeCode(page, stand);

  await main(page).waitFor();
  await page.reload();
  await main(page).waitFor();
});

onPhone('a customer signs in and out where nothing can be kept secret', async ({ page, stand }) => {
  await page.addInitScript(() => {
    for (const name of ['getItem', 'setItem', 'removeItem'] as const) {
      const call = Storage.prototype[name] as (...given: string[]) => string | null;
      Storage.prototype[name] = function (this: Storage, ...given: string[]) {
        if (this === sessionStorage) throw new Error('Broken');
        return call.apply(this, given);
      };
    }
  });
  await page.reload();
  await askForCode(page, '9161234567');
  await typeCode(page, stand);
  await main(page).waitFor();
  await signOut(page);
  await page.getByTestId('auth_phone').waitFor();
  expect(stand.received.requests.at(-1)?.headers).not.toHaveProperty('authorization');
});

onPhone(
  'who closes the app instead of choosing a city is signed in all the same',
  async ({ page, stand }) => {
    stand.reset('nocity');
    await page.reload();
    await askForCode(page, '9161234567');
    await typeCode(page, stand);
    await page.getByText('Где искать').waitFor();
    await page.reload();
    await main(page).waitFor();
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
    await main(page).waitFor();
  },
);
