// A specialist's profile, from the list where the customer finds them to an order offered to them.
import type { Locator } from 'playwright-core';
import { expect } from 'vitest';
import { onPhone, tap } from './phone';
import type { testApp as TestApp } from './testApp';

declare const testApp: typeof TestApp;

const topOf = async (element: Locator) => (await element.boundingBox())?.y;

onPhone.extend({ web: 'dist/testApp', isSignedIn: true })(
  'a specialist who was found in a listing gets an order',
  async ({ page }) => {
    let deliver = () => {};
    await page.route('**/graphql', async (route) => {
      if (/query GetProfile\b/.test(route.request().postData() ?? ''))
        await new Promise<void>((delivered) => (deliver = delivered));
      await route.continue();
    });
    await page.evaluate(() => testApp.show('screens'));
    await page.getByRole('heading', { name: 'Добрый день, Анна' }).waitFor();
    const params = { projectId: 'krst', serviceId: '40100', serviceName: 'Математика', fromSection: 'debug' };
    await page.evaluate((given) => testApp.open('listingScreen', given), params);
    const card = page.getByTestId(/^listing-item/).first();
    const name = (await card.locator('[dir=auto]').first().textContent()) ?? '';
    await tap(card);

    // The data from the card is visible while the profile loads, and doesn't move.
    const profile = page.getByTestId('profile-list');
    const title = page.getByText(name).last();
    await expect.poll(() => topOf(title)).toBeLessThan(300);
    const top = await topOf(title);
    expect(await profile.count()).toBe(0);
    deliver();
    await profile.waitFor();
    expect(await topOf(title)).toBe(top);

    await tap(page.getByRole('button', { name: 'Предложить заказ' }));
    await tap(page.getByRole('button', { name: 'Закрыть' }));
    await page.getByRole('heading', { name: 'Детали заказа' }).waitFor();
    await expect.poll(() => topOf(title)).toBeLessThan(100); // the order's own header contains their names
  },
);

const link = encodeURIComponent('rarazavi://specialist?specialistId=1407');
type Event = { event_name: string };

onPhone.extend({ isSignedIn: true, path: `/?link=${link}` })(
  "a specialist's rating leads down to the reviews, and analytics hears of each visit there",
  async ({ page, stand }) => {
    const profile = page.getByTestId('profile-list');
    const reviews = page.getByRole('heading', { name: 'Отзывы', exact: true });
    const names = page.getByText('Марат Р.');
    await reviews.waitFor({ state: 'attached' }); // until they load, the way there is longer and counts as two visits
    for (const _visit of [1, 2]) {
      await profile.evaluate((list) => list.scrollTo({ top: 0 }));
      await expect.poll(() => names.count()).toBe(1);
      await page.getByRole('button', { name: 'Рейтинг' }).click();
      await expect.poll(() => topOf(reviews)).toBeLessThan(130);
      await expect.poll(() => names.count()).toBe(2); // the small header covers the top of the list
    }
    const shown = () =>
      (stand.received.events as Event[]).filter((event) => event.event_name === 'prep_reviews_shown').length;
    await expect.poll(shown, { timeout: 20_000 }).toBe(2);
  },
);

onPhone.extend({ isSignedIn: true, path: `/?link=${link}` })(
  'a profile is drawn behind the sheet of all its reviews only until that stands, and again when it goes',
  async ({ page }) => {
    const button = page.getByText(/^Все [\d\s]+ отзыв/).last();
    await button.waitFor({ state: 'attached' });
    const isProfileDrawn = () => page.getByTestId('profile-list').evaluate((list) => list.checkVisibility());
    expect(await isProfileDrawn()).toBe(true);
    await tap(button);
    await expect.poll(isProfileDrawn).toBe(false);
    await page.keyboard.press('Escape');
    await expect.poll(isProfileDrawn).toBe(true);
  },
);
