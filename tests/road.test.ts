// The complete journey: a new customer has a chandelier installed and reviews the job.
import { expect } from 'vitest';
import { describeTask } from './describeTask';
import { onPhone, tap } from './phone';
import { askForCode, typeCode } from './signIn';

onPhone.extend({ isNew: true })(
  'a newcomer signs up, publishes an order, chooses a specialist and reviews the work',
  async ({ page, stand }) => {
    const press = (name: string) => tap(page.getByRole('button', { name, exact: true }).last());
    const shows = (text: string | RegExp) => page.getByText(text).last().waitFor();
    stand.reset('newcomer');
    await page.reload();

    await askForCode(page, '9012345678');
    await typeCode(page, stand);
    await page.locator('[data-testid=auth_registration_name]:focus').waitFor();
    await page.keyboard.type('Нина');
    await page.keyboard.press('Enter');
    await tap(page.getByText('Москва'));
    await press('Добавлю позже');
    await press('Продолжить');
    await press('Всё хорошо');
    await shows('Добрый день, Нина');

    await tap(page.getByTestId('search_input_on_main_screen').first());
    await page.getByTestId('tolm_input').pressSequentially('повесить люстру');
    await tap(page.getByText('Описать задачу своими словами'));
    await describeTask(page, 'Люстра тяжёлая, потолок высокий');
    await tap(page.getByTestId('active-create-button'));
    await shows('Публикуем заказ');
    await shows('Предложения');

    const order = () => stand.world.orders.find(({ title }) => title === 'Повесить люстру')!;
    await page
      .getByText(/^Получила? ваш заказ/)
      .first()
      .waitFor();
    const countReplies = () => {
      stand.world.clock.pass(1000);
      return order().repliedIds.length;
    };
    await expect.poll(countReplies).toBeGreaterThan(0); // but no more than needed: somebody who replies later gets blocked
    await tap(page.getByText(/^(Здравствуйте|Добрый день!)/).last());
    await press('Выбрать');
    await expect.poll(() => order().appointedId).toBeTruthy();

    stand.world.clock.pass(70_000); // the job is done
    await press('Назад');
    await shows('Оставить отзыв');
    await tap(page.getByLabel('5 из 5').last());
    await page
      .getByPlaceholder(/отзыв|специалист/i)
      .last()
      .fill('Повесил ровно, убрал за собой');
    await press('Готово');
    const review = () => stand.world.reviews.find(({ orderId }) => orderId === order().id);
    await expect.poll(review).toMatchObject({ mark: '5', text: 'Повесил ровно, убрал за собой' });
    await shows('Ваша оценка');
  },
);
