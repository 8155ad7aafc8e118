// Finding a service from the main screen, by searching or on a branch's page.
import { expect } from 'vitest';
import { openProject } from './openProject';
import { onPhone } from './phone';

const signedIn = onPhone.extend({ isSignedIn: true });

signedIn("the customer's own words lead to their order, past the search", async ({ page }) => {
  await page.getByTestId('search_input_on_main_screen').first().click();
  await page.getByText('Популярные запросы').waitFor();
  await page.getByTestId('tolm_input').pressSequentially('Повесить гирлянду');
  await page.getByText('Описать задачу своими словами').click();
  await page.getByRole('heading', { name: 'Что нужно сделать?' }).waitFor();
  await page.getByRole('button', { name: 'Закрыть' }).click();
  await page.getByRole('heading', { name: 'Повесить гирлянду' }).waitFor();
  await page.goBack();
  await page.getByTestId('search_input_on_main_screen').first().waitFor();
  await expect.poll(() => page.getByTestId('tolm_input').count()).toBe(0);
});

signedIn("a project's search leads to specialists, and back to the project", async ({ page }) => {
  await openProject(page, 'Ремонт и отделка');
  await page.getByTestId('serviceCard').first().waitFor();
  const field = page.getByTestId('tolm_input');
  await expect
    .poll(async () => {
      // The next screen can't be opened while one is still opening.
      await page.getByTestId('search-fake-input').dispatchEvent('click');
      return field.isVisible();
    })
    .toBe(true);
  await field.pressSequentially('люстру');
  await page.getByTestId('tolm_service_suggest_22201').click();
  await field.waitFor({ state: 'detached' });
  await page.getByText('Установка люстры').filter({ visible: true }).first().waitFor();
  await page.goBack();
  await page.getByTestId('vertical-title').waitFor();
});
