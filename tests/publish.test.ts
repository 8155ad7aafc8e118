// From a request in the customer's own words to specialists who reply.
import { expect } from 'vitest';
import { describeTask } from './describeTask';
import { onPhone } from './phone';

const signedIn = onPhone.extend({ isSignedIn: true });

signedIn('an order is described, published once, and stands on the main screen', async ({ page, stand }) => {
  await page.getByText('Специалист или услуга').first().click();
  await page.getByRole('textbox').last().fill('повесить люстру');
  await page.getByText('Описать задачу своими словами').click();

  // The questionnaire opens automatically on top of the summary.
  await describeTask(page, 'Люстра тяжёлая, потолок высокий');
  await page.getByText('Люстра тяжёлая, потолок высокий').waitFor();

  const { x, y } = (await page.getByTestId('active-create-button').boundingBox())!;
  await page.mouse.dblclick(x + 40, y + 40);
  await page.getByText('Публикуем заказ').waitFor();
  await page.getByText('Получил ваш заказ').first().waitFor();
  await page.getByText('Предложения', { exact: true }).waitFor(); // the list scrolls automatically
  const made = stand.world.orders.filter(({ title }) => title === 'Повесить люстру');
  expect(made).toMatchObject([{ isPublished: true }]);

  await page.goBack();
  await page.getByRole('link', { name: 'Повесить люстру' }).waitFor();
});

signedIn.extend({ reducedMotion: 'no-preference' })(
  'the title of a draft can be added to when its editor has faded in',
  async ({ page }) => {
    await page.getByRole('link', { name: 'Черновик, Уборка квартиры' }).click();
    await page.getByTestId('summary_title').click();
    await page.locator('[data-testid=summary-edit-title-input]:focus').waitFor();
    await page.keyboard.type(' и дома');
    await page.keyboard.press('Enter');
    await page.getByTestId('summary_title').getByText('Уборка квартиры и дома').waitFor();
  },
);
