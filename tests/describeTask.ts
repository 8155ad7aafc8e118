// Fills in the general questionnaire, in which customers describe a task in their own words.
import type { Page } from 'playwright-core';
import { tap } from './phone';

export async function describeTask(page: Page, words: string): Promise<void> {
  const press = (name: string) => tap(page.getByRole('button', { name }).last());
  const shows = (slide: string) => page.getByRole('heading', { name: slide }).waitFor();
  await shows('Что нужно сделать?');
  await page.getByRole('textbox').last().fill(words);
  await press('Дальше');
  await tap(page.getByText('Дистанционно'));
  await press('Дальше');
  await tap(page.getByText(/^Завтра/)); // which submits the slide
  await shows('Сколько готовы заплатить?');
  await press('Дальше');
  await shows('Есть что показать?');
  await press('Готово');
}
