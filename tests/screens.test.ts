// Moving from screen to screen, and back.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { onPhone, tap, untilTapsWork } from './phone';

const signedIn = onPhone.extend({ isSignedIn: true });
const main = (page: Page) => page.getByRole('heading', { name: 'Добрый день, Анна' });
const place = (page: Page) => page.getByText('Хамовники').first();

signedIn('two taps open one screen, and the browser goes back from it', async ({ page }) => {
  await place(page).waitFor();
  await untilTapsWork(page);
  await place(page).dblclick();
  await page.getByText('Где искать').waitFor();
  await page.goBack();
  await expect.poll(() => page.getByText('Где искать').count()).toBe(0);
  await expect.poll(() => page.url()).toMatch(/mainScreen$/);
  await main(page).waitFor();
});

signedIn(
  "the browser's back button closes what is open on a screen, and then the screen",
  async ({ page }) => {
    await tap(page.getByRole('link', { name: /Заменить смеситель/ }));
    await tap(page.getByRole('button', { name: /^Ещё \d+ специалист/ }));
    await page.getByRole('dialog').waitFor();
    await page.goBack();
    await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
    expect(page.url()).toMatch(/detail$/);

    await tap(page.getByRole('button', { name: 'Меню' }).first());
    await page.getByText('Отменить заказ').waitFor();
    await page.goBack();
    await page.getByText('Отменить заказ').waitFor({ state: 'hidden' });
    expect(page.url()).toMatch(/detail$/);
    await page.goBack();
    await main(page).waitFor();
  },
);

signedIn.extend({ reducedMotion: 'no-preference' })(
  'a screen that closes leaves nothing of its content on the one below',
  async ({ page }) => {
    await tap(page.getByRole('link', { name: /Заменить смеситель/ }));
    const title = 'Подходящие специалисты';
    await page.getByText(title).waitFor();
    const added = page.evaluate(async () => {
      const texts: (string | null)[] = [];
      const observer = new MutationObserver((changes) => {
        for (const { addedNodes } of changes) for (const node of addedNodes) texts.push(node.textContent);
      });
      observer.observe(document.body, { childList: true, subtree: true });
      await new Promise((done) => setTimeout(done, 2000));
      return texts;
    });
    await page.goBack();
    expect(await added).not.toContain(title);
    await main(page).waitFor();
    expect(await page.getByText(title).count()).toBe(0);
  },
);

signedIn.extend({ complaint: /No focus today/ })(
  'a screen that fails gives way to an apology, which leads back',
  async ({ page }) => {
    await main(page).waitFor();
    // The sheet is focused when it opens.
    await page.evaluate(() => {
      const own = Object.getOwnPropertyDescriptor(HTMLElement.prototype, 'focus')!;
      HTMLElement.prototype.focus = () => {
        Object.defineProperty(HTMLElement.prototype, 'focus', own);
        throw new Error('No focus today');
      };
    });
    await tap(place(page));
    await tap(page.getByRole('button', { name: 'Попробовать еще раз' }));
    await page.getByText('Где искать').waitFor();
  },
);
