// A questionnaire from start to finish, using only touch and using only the keyboard.
import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { chooseQuestionnaire } from '../stand/wizard/sessions';
import { drag } from './finger';
import { onPhone, tap } from './phone';
import { aPicture, pickFiles } from './pickFiles';
import type { testApp as TestApp } from './testApp';

declare const testApp: typeof TestApp;

const withScreens = onPhone.extend({ web: 'dist/testApp', isSignedIn: true });

const hasFocus = (target: Locator) => target.evaluate((element) => element === document.activeElement);

async function openPlayer(page: Page) {
  await page.evaluate(() => testApp.show('screens'));
  await page.getByRole('heading', { name: 'Добрый день, Анна' }).waitFor();
  await page.evaluate(() => testApp.open('wizard/player', { nodeId: 10, sessionId: '', domain: 'UK' }));
}

/** Moves the focus there with the keyboard. */
async function tabTo(page: Page, target: Locator) {
  await target.waitFor();
  for (let step = 0; step < 60; step++) {
    if (await hasFocus(target)) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`No key leads to ${String(target)}`);
}

const ways = {
  touch: {
    press: (_page: Page, target: Locator) => tap(target),
    /** A sheet that is still closing intercepts the first tap. */
    enter: (_page: Page, field: Locator) =>
      expect
        .poll(async () => {
          await field.tap();
          return hasFocus(field);
        })
        .toBe(true),
  },
  keys: {
    press: async (page: Page, target: Locator) => {
      await tabTo(page, target);
      await page.keyboard.press('Space');
    },
    enter: tabTo,
  },
};

for (const [name, way] of Object.entries(ways))
  withScreens(`a questionnaire is answered to its end by ${name} alone`, async ({ page, stand }) => {
    chooseQuestionnaire(stand.world, 'tap');
    await openPlayer(page);

    const press = (role: 'button' | 'radio', text: string | RegExp) =>
      way.press(page, page.getByRole(role, { name: text }).last());
    const goOn = async (title: string) => {
      await press('button', 'Дальше');
      await page.getByText(title).last().waitFor();
      await page.locator('[role="dialog"]:focus-within').waitFor();
    };
    await press('radio', /^Течёт кран/);
    await press('radio', /^Из носика/); // not the option above, whose description contains these words
    await goOn('Покажите смеситель');
    await press('button', /^Фото/);
    const photo = await aPicture(stand, 'tap.png');
    await pickFiles(page, () => press('button', 'Галерея'), photo);
    await page.getByRole('button', { name: 'Убрать файл' }).waitFor();
    await goOn('Куда приехать мастеру');
    await press('button', /Куда приехать мастеру/);
    await page.locator('[data-testid=YandexGeoBottomSheetInput]:focus').waitFor();
    const phone = page.viewportSize()!;
    await page.setViewportSize({ ...phone, height: 560 }); // the phone's keyboard has opened
    await page.keyboard.type('Лесная 7');
    await press('button', /^Лесная улица, 7/);
    await page.getByRole('dialog', { name: 'Адрес' }).waitFor({ state: 'detached' });
    await page.setViewportSize(phone);
    await goOn('Когда удобно?');
    await press('radio', /^Выберу дни/);
    await press('button', 'Следующий месяц');
    await press('button', / 12 /);
    await press('button', 'Выбрать');
    const wishes = page.getByPlaceholder('Например, воду в квартире не перекрыть');
    await way.enter(page, wishes);
    await page.keyboard.type('Воду не перекрыть');
    await press('button', 'Готово');
    await expect.poll(() => page.getByRole('dialog').count()).toBe(0);

    const { answers } = stand.world.wizardSessions.at(-1)!;
    expect([...answers.values()].flat()).toMatchObject([
      { label: 'Течёт кран' },
      { label: 'Из носика' },
      { fileType: 'Image' },
      { text: expect.stringContaining('Лесная улица, 7') },
      { date: expect.stringMatching(/-12$/) },
      { text: 'Воду не перекрыть' },
    ]);
  });

withScreens('a search goes on after its suggestions were scrolled', async ({ page, stand }) => {
  chooseQuestionnaire(stand.world, 'manicure', 4);
  await openPlayer(page);
  const field = page.getByPlaceholder('Метро или район');
  await ways.touch.enter(page, field);
  await page.keyboard.type('с');
  await page.getByText('Северное Бутово').waitFor();
  const lift = await drag(page, { from: 600, to: 300 });
  await lift(300); // the list rests by then
  expect(await hasFocus(field)).toBe(false); // this makes room for the suggestions

  await ways.touch.enter(page, field);
  await page.keyboard.type('о');
  await expect.poll(() => page.getByRole('button', { name: /^Со/ }).count()).toBeGreaterThan(2);
  expect(await hasFocus(field)).toBe(true);
});
