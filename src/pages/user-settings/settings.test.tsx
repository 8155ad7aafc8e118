import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { setToken } from '@core/network';
import { NBSP } from '@core/russian';
import { wait } from '@core/waiting';
import * as notifications from '@entities/notifications';
import * as newOrders from '@entities/order/newOrders';
import { SCREENS } from '@libs/navigation';
import { pressBack } from '@platform/back-button/browserBack';
import { keyValue } from '@platform/storage';
import { updates } from '@platform/updates';
import { actOnOrder } from '../../../stand/order/actOnOrder';
import { openScreen } from '../../../tests/openScreen';
import { untilNextTap, untilScreenSettles } from '../../../tests/taps';
import { createUserSettingsStack } from './createUserSettingsStack';

const { CHANGE_EMAIL, STACK } = SCREENS.USER_SETTINGS;

beforeEach(async () => {
  await keyValue.clear();
  vi.spyOn(logger, 'error').mockReturnValue();
});

function openSettings(name: typeof STACK | typeof CHANGE_EMAIL = STACK) {
  const opened = openScreen(() => null, { others: createUserSettingsStack });
  act(() => opened.navigation.navigate(name));
  return { ...opened, customer: () => opened.world.customers.find(({ id }) => id === '42')! };
}
const openRow = async (title: string) => fireEvent.click(await screen.findByText(title));
const type = (field: HTMLElement, value: string) => {
  fireEvent.change(field, { target: { value } });
  fireEvent.blur(field);
};

it('saves a name when its field is left, and says what is wrong with one', async () => {
  const { customer, stand } = openSettings();
  await openRow('Профиль');
  const field = await screen.findByLabelText('Имя');
  type(field, 'Анна 2');
  await screen.findByText(/должны быть только буквы/);
  type(field, ' Анна Мария ');
  await screen.findByText('Имя сохранено');
  expect(customer().name).toBe('Анна Мария');

  stand.fault({ operation: 'SetClientData', kind: 'status', status: 500 });
  type(field, 'Ольга');
  await screen.findByText(/Не удалось сохранить имя/);
  expect(field).toHaveProperty('value', 'Ольга');
});

it('keeps the last name, and what is being typed, where answers are slow', async () => {
  const { customer, stand } = openSettings();
  await openRow('Профиль');
  const field = await screen.findByLabelText('Имя');
  stand.fault({ operation: 'SetClientData', kind: 'slow', ms: 300 });
  type(field, 'Ева');
  type(field, 'Ада');
  fireEvent.change(field, { target: { value: 'Ада Мар' } });
  await waitFor(() => expect(customer().name).toBe('Ада'));
  await untilScreenSettles();
  expect([customer().name, field]).toEqual(['Ада', expect.objectContaining({ value: 'Ада Мар' })]);
});

it('saves a name also when the screen closes while it is being typed', async () => {
  const { customer } = openSettings();
  await openRow('Профиль');
  fireEvent.change(await screen.findByLabelText('Имя'), { target: { value: 'Ева' } });
  await untilScreenSettles();
  fireEvent.click(screen.getAllByRole('button', { name: 'Назад' }).at(-1)!); // which leaves the focus in the field
  await waitFor(() => expect(customer().name).toBe('Ева'));
});

it('saves a name that is being typed before anybody can sign out', async () => {
  const { customer } = openSettings();
  await openRow('Профиль');
  const field = await screen.findByLabelText('Имя');
  field.focus();
  fireEvent.change(field, { target: { value: 'Ева' } });
  fireEvent.click(screen.getByTestId('logout_profile_button')); // which leaves the focus in the field on phones
  await waitFor(() => expect(customer().name).toBe('Ева'));
});

it('sends a gender that was tapped twice once', async () => {
  const { customer, stand } = openSettings();
  await openRow('Профиль');
  fireEvent.click(await screen.findByRole('button', { name: 'Пол Женский' }));
  const male = await screen.findByRole('radio', { name: 'Мужской' });
  fireEvent.click(male);
  await waitFor(() => expect(customer().gender).toBe('male'));
  fireEvent.click(male);
  await act(() => wait(50));
  const sent = stand.received.requests.filter(({ operation }) => operation === 'SetClientData');
  expect(sent).toHaveLength(1);
});

it('switches each kind of notification by itself, and back when that is refused', async () => {
  const nothing = async () => {};
  const push = { on: false, loading: false, toggle: nothing };
  vi.spyOn(notifications, 'usePushNotificationsContext').mockReturnValue({
    order: push,
    marketing: push,
    requestPermissions: async () => 'granted',
    updatePermissions: nothing,
    logout: nothing,
  });
  const { customer, stand } = openSettings();
  await openRow('Настройки уведомлений');
  const find = (name: string, checked: boolean) => screen.findByRole('switch', { name, checked });
  fireEvent.click(await find('СМС', true));
  fireEvent.click(await find('Письма', false)); // for marketing
  await find('СМС', false);
  await waitFor(() =>
    expect(screen.getAllByRole('switch', { name: 'Письма', checked: true })).toHaveLength(2),
  );
  expect(customer().notifications).toMatchObject({ sms: false, email: true, marketing: true });
  await untilNextTap();
  fireEvent.click(screen.getAllByRole('switch', { name: 'Письма' }).at(-1)!);
  await find('Письма', false);
  expect(customer().notifications).toMatchObject({ email: true, marketing: false });

  stand.fault({ operation: 'SetNotificationsTransactional', kind: 'status', status: 500 });
  fireEvent.click(await find('СМС', false));
  await waitFor(() => expect(screen.queryByRole('switch', { name: 'СМС' })).toBeNull());
  await find('СМС', false);
});

it('asks before it signs out, and leaves no chat with the support to the next customer', async () => {
  const { stand } = openSettings();
  await keyValue.set('support_chat_data', '{}');
  await openRow('Профиль');
  fireEvent.click(await screen.findByTestId('logout_profile_button'));
  await screen.findByText('Выйти из профиля?');
  const requests = stand.received.requests.length;
  fireEvent.click(screen.getAllByText('Выйти').at(-1)!);
  // Everything is reloaded as a visitor.
  await waitFor(() => expect(stand.received.requests.length).toBeGreaterThan(requests));
  await waitFor(async () => expect(await keyValue.get('support_chat_data')).toBeNull());
});

it('deletes the account, and what its customer has not sent', async () => {
  const { stand, world } = openSettings();
  await setToken(stand.session()!);
  await keyValue.set('chat-widget-rn-inputText', '{"7":"Код от домофона 12"}');
  await openRow('Профиль');
  fireEvent.click(await screen.findByTestId('delete_profile_button'));
  await screen.findByText('Хотите удалить профиль?');
  const button = screen.getAllByRole('button', { name: 'Удалить профиль' }).at(-1)!;
  const isDisabled = () => button.getAttribute('aria-disabled') === 'true';
  expect(isDisabled()).toBe(true); // a second tap on the first button would delete the account
  await waitFor(() => expect(isDisabled()).toBe(false));
  fireEvent.click(button);
  await waitFor(async () => expect(await keyValue.get('chat-widget-rn-inputText')).not.toContain('домофона'));
  expect(world.customers).toEqual([]);
});

it.each([
  ['the installed app', () => Promise.resolve(null), /^Версия 2\.[\d.]+$/],
  [
    'the update that runs',
    () => Promise.resolve({ label: 'v12', appVersion: '2.4.0', description: 'Чаты' }),
    /^Версия 2\.[\d.]+, сборка v12 \(2\.4\.0\)\. Чаты$/,
  ],
  [
    'the app alone when its update is unknown',
    () => Promise.reject(new Error('Broken')),
    /^Версия 2\.[\d.]+$/,
  ],
])('names %s', async (_what, getRunning, version) => {
  vi.spyOn(updates, 'getRunning').mockImplementation(getRunning);
  openSettings();
  await openRow('О приложении');
  await screen.findByText(version);
});

it('brings the orders up to date when the customer comes back to them', async () => {
  const { navigation, world } = openSettings();
  await openRow('Заказы');
  await screen.findByText(/смеситель/);
  act(() => navigation.navigate(CHANGE_EMAIL));
  actOnOrder(world, { id: '812', title: 'Починить кран' });
  act(() => navigation.goBack());
  await screen.findByText('Починить кран');
});

it('tells of each order how it stands, who does it, and how it was rated, and calls no new one hidden', async () => {
  vi.spyOn(newOrders, 'isNewOrder').mockReturnValue(true);
  const { world } = openSettings();
  Object.assign(world.orders[0]!, { isPublished: false, wasPublished: false });
  await openRow('Заказы');
  await screen.findByText(/смеситель/);
  const told = (card: HTMLElement) =>
    [...card.querySelectorAll('img, [role=link], [aria-label^=Оценка]')].map((each) =>
      (each.getAttribute('aria-label') ?? each.getAttribute('src'))?.replaceAll(NBSP, ' '),
    );
  await waitFor(() =>
    expect(screen.getAllByTestId('uiOrderCard').map(told)).toEqual([
      ['Ждём предложений, Заменить смеситель на кухне, 3 новых сообщения, 24 просмотра, 4 отклика'],
      [
        expect.stringMatching('faces/2'),
        'Заказ выполнен, Устранить протечку в ванной, 4 просмотра, 4 отклика',
        'Оценка', // can be chosen
      ],
      [
        expect.stringMatching('faces/3'),
        'Заказ выполнен, Уборка квартиры, 1 просмотр, 1 отклик',
        'Оценка 5+ из 5',
      ],
      ['Заказ отменён, Репетитор по математике'],
    ]),
  );
});

it('offers to try again when the orders cannot be loaded', async () => {
  const { stand } = openSettings();
  stand.fault({ operation: 'ClientOrders', kind: 'status', status: 500 });
  await openRow('Заказы');
  fireEvent.click(await screen.findByRole('button', { name: 'Повторить' }));
  await screen.findByText(/смеситель/);
});

it('closes once an address was saved, and stays when it was refused', async () => {
  const { customer, openNames, stand } = openSettings(CHANGE_EMAIL);
  const field = await screen.findByDisplayValue(customer().email!);
  stand.fault({ operation: 'SetClientData', kind: 'status', status: 500 });
  fireEvent.change(field, { target: { value: 'anna@new.example' } });
  fireEvent.click(screen.getByRole('button', { name: 'Сохранить' }));
  await screen.findByText('Что-то пошло не так, повторите позже');
  await untilScreenSettles();
  fireEvent.click(screen.getByRole('button', { name: 'Сохранить' }));
  await waitFor(() => expect(openNames()).toHaveLength(1));
  expect(customer().email).toBe('anna@new.example');
});

it("goes back one step with the system's button, too", async () => {
  const { customer, openNames, queryClient } = openSettings(CHANGE_EMAIL);
  customer().isEmailConfirmed = false;
  await act(() => queryClient.refetchQueries());
  fireEvent.click(await screen.findByText('Изменить почту'));
  await screen.findByText('Электронная почта');
  act(() => void pressBack());
  await screen.findByText('Подтвердите почту');
  expect(openNames()).toHaveLength(2);
  expect(pressBack()).toBe(false); // which closes the screen
});
