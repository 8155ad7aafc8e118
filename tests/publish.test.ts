// From a wish in the customer's own words to specialists who answer it.
import { expect } from 'vitest';
import { onPhone } from './phone';

const signedIn = onPhone.extend({ isSignedIn: true });

signedIn('an order is described, published once, and stands on the main screen', async ({ page, stand }) => {
  const press = async (name: string) => {
    await page.waitForTimeout(350); // a button takes quick presses for one, also if the next slide has come meanwhile
    await page.getByRole('button', { name }).last().click();
  };
  const shows = (slide: string) => page.getByRole('heading', { name: slide }).waitFor();
  await page.getByText('Специалист или услуга').first().click();
  await page.getByRole('textbox').last().fill('повесить люстру');
  await page.getByText('Описать задачу своими словами').click();

  // The questionnaire opens by itself, over the summary.
  await shows('Что нужно сделать?');
  await page.getByRole('textbox').last().fill('Люстра тяжёлая, потолок высокий');
  await press('Дальше');
  await page.getByText('Дистанционно').click();
  await press('Дальше');
  await page.getByText(/^Завтра/).click(); // which answers the slide
  await shows('Сколько готовы заплатить?');
  await press('Дальше');
  await shows('Есть что показать?');
  await press('Готово');
  await page.getByText('Люстра тяжёлая, потолок высокий').waitFor();

  const { x, y } = (await page.getByTestId('active-create-button').boundingBox())!;
  await page.mouse.dblclick(x + 40, y + 40);
  await page.getByText('Публикуем заказ').waitFor();
  await page.getByText('Получил ваш заказ').first().waitFor();
  await page.getByText('Предложения', { exact: true }).waitFor(); // the list moves on by itself
  const made = stand.world.orders.filter(({ title }) => title === 'Повесить люстру');
  expect(made).toMatchObject([{ isPublished: true }]);

  await page.goBack();
  await page.getByRole('link', { name: 'Повесить люстру' }).waitFor();
});
