// Data that belongs to one customer: the city sent with every request, reviews about them, and everything that must
// be deleted when they sign out.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { readToken } from '../stand/auth/sessions';
import { aCustomer } from '../stand/client/customers';
import type { Stand } from '../stand/start';
import { onPhone, tap } from './phone';
import { askForCode, openProfile, signOut, typeCode } from './signIn';

const signedIn = onPhone.extend({ isSignedIn: true });
const text = (page: Page, exactly: string) => page.getByText(exactly, { exact: true });

signedIn('a city is found by typing, and the choice can be taken back', async ({ page, stand }) => {
  const cityIn = (name: string) =>
    stand.received.requests.findLast(({ operation }) => operation === name)?.headers['x-brel-gity'];
  const field = page.getByTestId('GeoSelectorInput');
  const search = async (term: string) => {
    await tap(text(page, 'Хамовники').first());
    await field.fill(term);
  };
  await search('gthtckfd'); // "переслав", typed on an English keyboard
  await tap(text(page, 'Переславль-Залесский'));
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
  await text(page, 'Переславль-Залесский').waitFor();

  await text(page, 'Отменить').click();
  await search('анад');
  await text(page, 'Анадырь').waitFor();
  expect(cityIn('SetClientDataString')).toBe('pereslavl-zalesskiy');
  expect(cityIn('GeoSuggestions')).toBe('msk');
});

signedIn(
  'what specialists said of a customer can be read to its end, though its beginning fits on the screen',
  async ({ page }) => {
    await tap(page.getByTestId('main_avatar'));
    await tap(page.getByTestId('account_info_container'));
    await text(page, 'Марина К. ·\u00A014 июля 2025').waitFor(); // on the second page, which loads without scrolling
    await page.mouse.move(200, 600);
    const last = text(page, 'Антон В. ·\u00A014 января 2025');
    await expect.poll(() => page.mouse.wheel(0, 500).then(() => last.count())).toBe(1);
  },
);

signedIn('a customer gets another phone number by its code, and sees it', async ({ page, stand }) => {
  await openProfile(page);
  await tap(page.getByText('+7 916 123-45-67').last());
  const field = page.getByTestId('auth_phone');
  await expect.poll(() => field.inputValue()).toBe('+7 916 123 45 67');
  await field.fill('+7 901 234 56 78');
  await askForCode(page);
  await typeCode(page, stand);
  await expect.poll(() => page.getByTestId('auth_pin_input').count()).toBe(0);
  await page.getByText('+7 901 234-56-78').last().waitFor();
  expect(stand.world.customers[0]!.phone).toBe('79012345678');
});

type Leave = (app: { page: Page; stand: Stand }) => Promise<void>;
const waysOut: [string, Leave][] = [
  ['signs out', ({ page }) => signOut(page)],
  [
    'is signed out by the server',
    async ({ page, stand }) => {
      await text(page, 'Хамовники').waitFor();
      stand.setSessions({ expire: true, renewable: false });
      stand.cut(); // the socket reconnects, and is refused
    },
  ],
];
const untilTheEnd = signedIn.extend({ complaint: /401/ });

untilTheEnd.for(waysOut)(
  'another customer finds nothing of the one who %s',
  async ([, leave], { page, stand }) => {
    const phone = '79012345678';
    stand.world.customers.push(aCustomer({ id: '43', name: 'Нина', phone, cityId: 'kzn', placeId: null }));
    await leave({ page, stand });
    await page.getByTestId('auth_phone').waitFor();
    await expect.poll(() => page.getByText('Анна').count()).toBe(0);

    const traces = /Анна|Хамовники|916\D?123|anna@/;
    await page.evaluate((trace) => {
      const look = () => {
        if (trace.test(document.body.innerText)) console.error('The former customer is back');
      };
      new MutationObserver(look).observe(document.body, {
        subtree: true,
        childList: true,
        characterData: true,
      });
    }, traces);
    const sent: string[] = [];
    page.on('websocket', (socket) => socket.on('framesent', ({ payload }) => sent.push(payload.toString())));

    await askForCode(page, phone.slice(1));
    await typeCode(page, stand);
    await text(page, 'Добрый день, Нина').waitFor();
    await text(page, 'Казань').waitFor();

    expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toMatch(traces);
    const token = await page.evaluate(() => sessionStorage.getItem('secure/STORAGE_TOKEN')!);
    expect(readToken(stand.world, token).customer?.name).toBe('Нина');
    await expect.poll(() => sent[0]).toContain(token);
  },
);
