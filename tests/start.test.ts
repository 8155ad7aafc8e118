// Starting the app, with and without failures.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { startStand } from '../stand/start';
import { onPhone, tap } from './phone';

const signedIn = onPhone.extend({ isSignedIn: true });
const main = (page: Page) => page.getByRole('heading', { name: 'Добрый день, Анна' });

signedIn.extend({ complaint: /Failed to load resource|net::ERR/ })(
  'a start without a network says so, and goes on once there is one',
  async ({ page }) => {
    await main(page).waitFor();
    await page.route(/graphql|\.png/, (route) => route.abort('internetdisconnected'));
    await page.reload();
    await page.getByText('У нас что-то сломалось').waitFor();
    const widths = () => page.evaluate(() => [...document.images].map((picture) => picture.naturalWidth));
    await expect.poll(widths).toEqual([128]);
    await page.getByRole('button', { name: 'Попробовать еще раз' }).click();
    await page.getByText('У нас что-то сломалось').waitFor();
    await page.unrouteAll();
    await page.getByRole('button', { name: 'Попробовать еще раз' }).click();
    await main(page).waitFor();
  },
);

signedIn(
  'a start that waits in vain for an answer ends, and its retry asks again',
  async ({ page, stand }) => {
    await main(page).waitFor();
    stand.fault({ operation: 'GetGeoIpInfo', kind: 'hang' });
    await page.clock.install();
    await page.reload();
    await page.clock.runFor(1000);
    await page.getByText('Ещё чуть-чуть').waitFor();
    await page.clock.runFor(30_000);
    await page.getByRole('button', { name: 'Попробовать еще раз' }).click();
    await page.clock.runFor(1000);
    await main(page).waitFor();
  },
);

signedIn('a start asks once for the main screen, for the city of the last time', async ({ page, stand }) => {
  Object.assign(stand.world.customers[0]!, { cityId: 'spb', placeId: null });
  const asked = () =>
    stand.received.requests
      .filter(({ operation }) => operation === 'MainBlocks')
      .map(({ variables }) => variables);
  const open = async () => {
    stand.received.requests.length = 0;
    await page.reload();
    await page.getByText('Санкт-Петербург').waitFor();
    await page.getByText('Черновик').first().waitFor();
  };
  await open();
  await open();
  expect(asked()).toEqual([{ geoCityId: 'spb' }]);
});

signedIn('a start finds its way when no step of the sign-in was saved', async ({ page }) => {
  await main(page).waitFor();
  await page.evaluate(() => localStorage.setItem('app/ABANDONED_AUTH_FLOW_SCREEN_VALUE', 'splash'));
  await page.reload();
  await page.getByTestId('auth_phone').waitFor();
});

// At the end, the other server has stopped, but the app may still send requests to it.
signedIn.extend({ complaint: /ERR_NAME_NOT_RESOLVED/ })(
  'other servers are used only after the customer is signed out',
  async ({ page, stand }) => {
    const other = await startStand();
    await page.route('https://other.test/**', async (route) => {
      const url = route.request().url().replace('https://other.test', other.url);
      await route.fulfill({ response: await route.fetch({ url }) });
    });
    for (let count = 0; count < 10; count++) await main(page).click();
    await tap(main(page)); // the eleventh opens the settings
    const config = page.getByRole('textbox').filter({ hasText: 'gateEndpoint' });
    await config.fill(
      JSON.stringify({
        GATE_ENDPOINT: 'https://other.test/brel/v2',
        RTP_ENDPOINT: 'https://other.test/socket.io',
        LOG_ENDPOINT: 'https://other.test/brel/v2',
      }),
    );
    await tap(page.getByRole('button', { name: 'Save' }));
    await page.getByTestId('auth_phone').waitFor();
    const requests = other.received.requests.filter(({ method }) => method === 'POST');
    expect(requests.length).toBeGreaterThan(0);
    expect(requests.filter(({ headers }) => headers.authorization)).toEqual([]);
    expect(stand.received.requests.length).toBeGreaterThan(0);
    await page.unrouteAll({ behavior: 'ignoreErrors' }); // some requests are still running
    await other.close();
  },
);

signedIn(
  'a link that opens the app shows its screen, and below it those that lead there',
  async ({ page, stand }) => {
    const open = (link: string) =>
      page.goto(`${stand.url}/?link=${encodeURIComponent(`rarazavi://${link}`)}`);
    await open(`webview?title=Условия&url=${stand.url}/documents/legal/`);
    await page.getByText('Условия', { exact: true }).waitFor();
    await page.goBack();
    await page.getByText('Добрый день, Анна').waitFor();
    await expect.poll(() => page.getByText('Условия', { exact: true }).count()).toBe(0);

    await open('chatForOrder?orderId=812&chatId=8121001&chatType=admin');
    await page.waitForURL(/supportChatScreen$/);
    for (const below of [/detailNoSharedElement$/, /mainScreen$/]) {
      await page.goBack();
      await page.waitForURL(below);
    }
  },
);

signedIn('a wide window shows the app as on a phone', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.reload();
  const phone = page.getByTitle('Велто');
  await phone.contentFrame().getByRole('heading', { name: 'Добрый день, Анна' }).waitFor();
  expect(await phone.boundingBox()).toEqual({ x: 445, y: 0, width: 390, height: 800 });
});
