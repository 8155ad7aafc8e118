// Finding a service from the main screen, by searching or on a branch's page.
import { expect } from 'vitest';
import { openProject } from './openProject';
import { onPhone, tap } from './phone';

const signedIn = onPhone.extend({ isSignedIn: true });

signedIn("the customer's own words lead to their order, past the search", async ({ page }) => {
  await tap(page.getByTestId('search_input_on_main_screen').first());
  await page.getByText('Популярные запросы').waitFor();
  await page.getByTestId('tolm_input').pressSequentially('Повесить гирлянду');
  await tap(page.getByText('Описать задачу своими словами'));
  await page.getByRole('heading', { name: 'Что нужно сделать?' }).waitFor();
  await tap(page.getByRole('button', { name: 'Закрыть' }));
  await page.getByRole('heading', { name: 'Повесить гирлянду' }).waitFor();
  await page.goBack();
  await page.getByTestId('search_input_on_main_screen').first().waitFor();
  await expect.poll(() => page.getByTestId('tolm_input').count()).toBe(0);
});

signedIn("a project's search leads to specialists, and back to the project", async ({ page }) => {
  await openProject(page, 'Ремонт и отделка');
  await page.getByTestId('serviceCard').first().waitFor();
  await tap(page.getByTestId('search-fake-input'));
  const field = page.getByTestId('tolm_input');
  await field.pressSequentially('люстру');
  await tap(page.getByTestId('tolm_service_suggest_22201'));
  await field.waitFor({ state: 'detached' });
  await page.getByText('Установка люстры').filter({ visible: true }).first().waitFor();
  await page.goBack();
  await page.getByTestId('vertical-title').waitFor();
});
