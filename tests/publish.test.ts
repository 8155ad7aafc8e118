// From a request in the customer's own words to specialists who reply.
import { expect } from 'vitest';
import { anOrder } from '../stand/order/orders';
import { sessionOf } from '../stand/summary/orderOfSession';
import { aContext } from '../stand/world';
import { describeTask } from './describeTask';
import { onPhone, tap, untilTapsWork } from './phone';
import { askForCode, typeCode } from './signIn';

const signedIn = onPhone.extend({ isSignedIn: true });

signedIn('an order is described, published once, and stands on the main screen', async ({ page, stand }) => {
  await tap(page.getByText('Специалист или услуга').first());
  await page.getByRole('textbox').last().fill('повесить люстру');
  await tap(page.getByText('Описать задачу своими словами'));

  // The questionnaire opens automatically on top of the summary.
  await describeTask(page, 'Люстра тяжёлая, потолок высокий');
  await page.getByText('Люстра тяжёлая, потолок высокий').waitFor();

  await untilTapsWork(page);
  // It takes no taps at first: they may still be meant for the questionnaire's last button.
  const publish = page.locator('[data-testid=active-create-button]:not([aria-disabled=true])');
  const { x, y } = (await publish.boundingBox())!;
  await page.mouse.dblclick(x + 40, y + 40);
  await page.getByRole('button', { name: 'Публикуем заказ' }).waitFor();
  await page.getByText('Получил ваш заказ').first().waitFor();
  await page.getByText('Предложения', { exact: true }).waitFor(); // the list scrolls automatically
  const made = stand.world.orders.filter(({ title }) => title === 'Повесить люстру');
  expect(made).toMatchObject([{ isPublished: true }]);

  await page.goBack();
  await page.getByRole('link', { name: 'Повесить люстру' }).waitFor();
});

signedIn.extend({ complaint: /401/ })(
  'a customer whose session ends while publishing signs in and publishes the order then',
  async ({ page, stand }) => {
    const { world } = stand;
    const title = 'Собрать шкаф';
    sessionOf(aContext({ world, customer: world.customers[0] }), anOrder({ id: '900', title })); // a finished draft
    await page.reload();
    await tap(page.getByRole('link', { name: `Черновик, ${title}` }));
    const publish = page.getByTestId('active-create-button');
    await publish.waitFor();
    stand.setSessions({ expire: true, renewable: false });
    await tap(publish);
    await page.getByText('Ваш номер').waitFor();
    stand.setSessions({ renewable: true });
    await askForCode(page, '9161234567');
    await typeCode(page, stand);

    await page.getByText('Заказ ещё не опубликован').waitFor();
    expect(world.orders.some((order) => order.title === title)).toBe(false);
    await tap(publish);
    await page.getByText('Подходящие специалисты').waitFor();
    await page.goBack();
    await page.getByRole('link', { name: title }).waitFor();
  },
);

signedIn.extend({ reducedMotion: 'no-preference' })(
  'the title of a draft can be added to when its editor has faded in',
  async ({ page }) => {
    await tap(page.getByRole('link', { name: 'Черновик, Уборка квартиры' }));
    await tap(page.getByTestId('summary_title'));
    await page.locator('[data-testid=summary-edit-title-input]:focus').waitFor();
    await page.keyboard.type(' и дома');
    await page.keyboard.press('Enter');
    await page.getByTestId('summary_title').getByText('Уборка квартиры и дома').waitFor();
  },
);
