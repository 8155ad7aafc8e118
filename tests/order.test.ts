// An order from the main page to a chosen specialist.
import { expect, vi } from 'vitest';
import { changeOrder } from '../stand/order/changeOrder';
import * as managementCenter from '../stand/order/managementCenter';
import { anOrder } from '../stand/order/orders';
import { tell } from '../stand/world';
import { drag, swipe } from './finger';
import { onPhone, tap, untilTapsWork } from './phone';

const signedIn = onPhone.extend({ isSignedIn: true });
const profileId = '1005';

signedIn(
  'an order shows at once what specialists do, and asks for nothing that it was told',
  async ({ page, stand }) => {
    const { world } = stand;
    const order = anOrder({ id: '900', title: 'Собрать шкаф', madeAt: Date.now() });
    world.orders.unshift(order);
    await page.reload();
    await tap(page.getByRole('link', { name: 'Собрать шкаф' }));
    await page.getByText('Подходящие специалисты').waitFor();
    await expect
      .poll(() => stand.received.subscriptions.map(({ operation }) => operation))
      .toEqual(expect.arrayContaining(['OrderPrigs', 'MessengersChatsMessages']));
    const asked = () =>
      stand.received.requests
        .map(({ operation }) => operation)
        .filter((name) => name && /Order|Messenger|Profiles/.test(name));
    await expect.poll(asked).toContain('ListingProfiles');
    await page.waitForTimeout(1000); // data loaded before the socket was connected is loaded again
    const atFirst = asked();

    const shows = (text: string | RegExp) => page.getByText(text).first().waitFor();
    const invitation = { profileId, sentAt: Date.now(), viewedAt: null, isByServer: true };
    changeOrder(world, { id: order.id, invitations: [invitation] });
    await shows(/^Получила? ваш заказ/);
    const about = { extUserId: profileId, userType: 'PROFILE' };
    tell(world, order.customerId, 'MSG_VIEWING_ORDER', { ...about, orderId: order.id });
    await shows('Изучает ваш заказ');
    tell(world, order.customerId, 'MSG_IS_WRITING_TO_ZAYAVKA', {
      ...about,
      orderId: Number(order.id),
      isWriting: true,
    });
    await shows('печатает');
    expect(asked()).toEqual(atFirst);

    changeOrder(world, { id: order.id, repliedIds: [profileId] });
    await shows(/^Здравствуйте/);
    await shows('Предложения');
    changeOrder(world, { id: order.id, repliedIds: ['1001', profileId] });
    await expect.poll(() => page.getByText(/^(Здравствуйте|Добрый день!)/).count()).toBe(2);
  },
);

signedIn(
  'all specialists come into their sheet, and the order behind it is drawn only once that is pulled',
  async ({ page }) => {
    await tap(page.getByRole('link', { name: /Заменить смеситель/ }));
    await tap(page.getByRole('button', { name: /^Ещё/ }));
    await page.getByRole('dialog').waitFor();
    const isListDrawn = () => page.getByText('Предложения').evaluate((title) => title.checkVisibility());
    await expect.poll(isListDrawn).toBe(false);
    const letGo = await drag(page, { from: 20, to: 120 });
    await expect.poll(isListDrawn).toBe(true);
    await letGo();
    await expect.poll(isListDrawn).toBe(false);

    await page.mouse.move(200, 600);
    const scrollToLast = async () => {
      await page.mouse.wheel(0, 2000);
      return page.getByText('Илья Борисович').isVisible();
    };
    await expect.poll(scrollToLast).toBe(true); // on the second page

    await swipe(page, { from: 14, to: 600, ms: 200 });
    await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
    await page.getByText('Предложения').waitFor(); // the order stays, however quick the swipe
  },
);

signedIn('an order can be hidden and published, however much advice there is', async ({ page, stand }) => {
  const { managementCenterOf } = managementCenter;
  const cards = [1, 2, 3, 4].map((index) => ({
    __typename: 'OrderManagementCenterDefaultCard' as const,
    type: 'DEFAULT',
    title: `Совет ${index}`,
    iconType: 'SEARCH',
  }));
  vi.spyOn(managementCenter, 'managementCenterOf').mockImplementation((order, now) => {
    const center = managementCenterOf(order, now);
    return center && { ...center, cards };
  });
  await tap(page.getByRole('link', { name: /Заменить смеситель/ }));
  const pill = page.getByTestId('OrderManagementCenterSmallCardContent');
  await pill.waitFor();
  await page.mouse.move(200, 500);
  for (const [way, isAside] of [
    [300, true],
    [-300, false],
  ] as const) {
    await page.mouse.wheel(0, way);
    await expect.poll(async () => (await pill.boundingBox())?.width === 0).toBe(isAside);
  }
  await tap(pill);
  await page.getByText('Совет 1').hover();
  await page.mouse.wheel(0, 2000);
  const isLastInSight = () =>
    page
      .getByText('Совет 4')
      .evaluate((advice) => document.elementFromPoint(195, advice.getBoundingClientRect().y + 1) === advice);
  await expect.poll(isLastInSight).toBe(true);

  const lowerEdge = { x: 36, y: 70 };
  stand.fault({ operation: 'ChangeOrderBoStatus', kind: 'late', ms: 5000 }); // still on its way at the next change
  await page.getByRole('button', { name: 'Скрыть заказ' }).click({ position: lowerEdge });
  const isPublished = () => stand.world.orders.find(({ id }) => id === '812')?.isPublished;
  await expect.poll(isPublished).toBe(false);

  stand.fault({ operation: 'ChangeOrderBoStatus', kind: 'slow', ms: 1000 });
  await tap(page.getByText('Новых откликов не будет'));
  await tap(page.getByRole('button', { name: 'Опубликовать заказ снова' }));
  await page.getByText('Публикуем заказ', { exact: true }).waitFor();
  await page.getByText('Заказ видят специалисты').waitFor();
  expect(isPublished()).toBe(true);
});

signedIn('a customer settles everything in the chat with a specialist', async ({ page, stand }) => {
  const press = (name: string) => tap(page.getByRole('button', { name, exact: true }).last());
  const shows = (text: string | RegExp) => page.getByText(text).last().waitFor();
  await tap(page.getByRole('link', { name: /Заменить смеситель/ }));
  await tap(page.getByText('Сергей Павлович'));
  await page.getByPlaceholder('Написать сообщение...').fill('Жду вас завтра');
  await press('Отправить');
  await shows('Печатает...');

  // If the customer changes their mind, the chat stays.
  await press('Меню');
  await tap(page.getByText('Удалить чат', { exact: true }));
  await press('Оставить');
  await expect.poll(() => page.getByText('Удалить чат?').count()).toBe(0);

  await press('Выбрать');
  await expect.poll(() => stand.world.orders.find(({ id }) => id === '812')?.appointedId).toBe('1001');
  await press('Меню');
  await shows('Выбрать другого специалиста');
  await press('Закрыть меню');
  await press('Назад');
  await shows(/выполнит заказ$/);

  await untilTapsWork(page);
  await swipe(page, { from: 100, to: 700 });
  await expect.poll(() => page.getByRole('button', { name: 'Открыть меню' }).count()).toBe(0);
});

signedIn(
  'a second tap on what opens the menu or the panel of an order changes nothing',
  async ({ page, stand }) => {
    await tap(page.getByRole('link', { name: /Заменить смеситель/ }));
    const changes = () =>
      stand.received.requests.filter(({ operation }) =>
        /^(ChangeOrderBoStatus|ActualizeOrder)$/.test(operation ?? ''),
      );
    for (const name of [/^Открыть меню/, /^Заказ видят/]) {
      const button = page.getByRole('button', { name });
      await button.waitFor();
      await untilTapsWork(page);
      const { x, y, width, height } = (await button.boundingBox())!;
      for (const _tap of [1, 2]) {
        await page.touchscreen.tap(x + width / 2, y + height / 2);
        await page.waitForTimeout(600);
      }
      expect(changes()).toEqual([]);
      await page.keyboard.press('Escape');
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    }
  },
);
