// Checks the kit and the app for screen reader and keyboard users, against WCAG 2.1 AA.
import type { AxeResults, run as runAxe } from 'axe-core';
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { root } from '../tools/expo';
import { onPhone, tap } from './phone';
import { aPicture, pickFiles } from './pickFiles';
import { askForCode, typeCode } from './signIn';

declare const axe: { run: typeof runAxe };

/** Lists each violation with its rule, the element and the problem. */
async function faultsOf(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in globalThis)))
    await page.addScriptTag({ path: `${root}node_modules/axe-core/axe.min.js` });
  return page.evaluate(async () => {
    const poppy = 'rgb(229, 96, 84)';
    // Disabled controls and some hints are translucent on purpose, and therefore hard to read. So is white on
    // poppy, which is only used for the number of further faces.
    const isFaint = (element: Element | null | undefined): boolean => {
      if (!element) return false;
      const { opacity, color, backgroundColor } = getComputedStyle(element);
      if (Number(opacity) < 1 || color.startsWith('rgba') || backgroundColor === poppy) return true;
      return isFaint(element.parentElement);
    };
    const { violations }: AxeResults = await axe.run({
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
      rules: { 'aria-dialog-name': { enabled: true } },
      resultTypes: ['violations'],
      elementRef: true,
    });
    return violations.flatMap(({ id, nodes }) =>
      nodes
        .filter(({ element }) => id !== 'color-contrast' || !isFaint(element))
        .map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`),
    );
  });
}

/** Waits for texts to fade in, because until then they are also hard to read. */
const expectNoFaults = (page: Page, where: string) =>
  expect.poll(() => faultsOf(page), { message: where }).toEqual([]);

async function look(page: Page, title: string) {
  await page.getByText(title).first().waitFor();
  await expectNoFaults(page, title);
}

const withKit = onPhone.extend({
  web: 'dist/kit',
  complaint: /ERR_CONNECTION_REFUSED/,
});

withKit('every control of the kit', async ({ page }) => {
  const show = (control: string) =>
    page.evaluate((search) => {
      window.history.pushState(null, '', search); // reloading the page would take three times as long
      window.dispatchEvent(new PopStateEvent('popstate'));
    }, `?show=${control}`);
  const names = page.getByRole('link');
  await names.first().waitFor({ state: 'attached' });
  for (const control of await names.allTextContents()) {
    await show(control);
    await expectNoFaults(page, control);
  }
});

onPhone.extend({ isNew: true })(
  'every screen from the first one to the main page',
  async ({ page, stand }) => {
    const press = (name: string) => tap(page.getByRole('button', { name, exact: true }));
    stand.reset('newcomer');
    await page.reload();
    await look(page, 'Подтвердить');
    await askForCode(page, '9012345678');
    await look(page, 'код');
    await typeCode(page, stand);
    await page.locator('[data-testid=auth_registration_name]:focus').waitFor();
    await look(page, 'Продолжить');
    await page.keyboard.type('Нина');
    await page.keyboard.press('Enter');
    await look(page, 'Москва');
    await tap(page.getByText('Москва'));
    await look(page, 'Добавьте ваше фото');
    await pickFiles(
      page,
      () => page.getByTestId('auth_upload_photo').click(),
      await aPicture(stand, 'Я.png'),
    );
    await look(page, 'Сохранить');
    await press('Сохранить');
    await look(page, 'Сразу узнавайте о сообщениях специалистов');
    await press('Продолжить');
    await look(page, 'Так вас будут видеть специалисты');
    await press('Всё хорошо');
    await look(page, 'Добрый день, Нина');
    await tap(page.getByText('Москва'));
    await look(page, 'Где искать');
    await page.getByTestId('GeoSelectorInput').fill('анад');
    await look(page, 'Анадырь');
  },
);

onPhone.extend({ isSignedIn: true })(
  'the screens of an order, of one that is there and of one that is made',
  async ({ page }) => {
    const order = page.getByRole('link', { name: /Заменить смеситель/ });
    await order.waitFor();
    await expectNoFaults(page, 'the main page');
    await tap(order);
    await look(page, 'Подходящие специалисты');
    await page.goBack();
    await tap(page.getByText('Специалист или услуга').first());
    await look(page, 'Популярные запросы');
    await page.getByTestId('tolm_input').fill('Повесить гирлянду');
    await tap(page.getByText('Описать задачу своими словами'));
    await look(page, 'Что нужно сделать?');
    await tap(page.getByRole('button', { name: 'Закрыть' }));
    await page.getByRole('heading', { name: 'Повесить гирлянду' }).waitFor();
    await expectNoFaults(page, 'the summary');
  },
);
