import { CommonActions, StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { deleteToken, setToken } from '@core/network';
import { useLogout } from '@entities/client';
import { OrderMediaUploaderProvider, startNotifee } from '@entities/photo-upload';
import { useWizardSessionFilesEndpoints } from '@entities/wizard-files';
import { type RootNavigator, type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import { issueToken } from '../../../stand/auth/sessions';
import { aCustomer } from '../../../stand/client/customers';
import { sessionOf } from '../../../stand/summary/orderOfSession';
import { keepAnswer } from '../../../stand/wizard/sessions';
import { aContext } from '../../../stand/world';
import { openScreen } from '../../../tests/openScreen';
import type { StandOptions } from '../../../tests/withStand';
import { OrderSummary } from './nk/OrderSummary';
import * as reminder from './reminders/DraftReminder';
import { type SummaryUkRouteParams, UKSummary } from './uk/UKSummary';

const { UK, NK } = SCREENS.SUMMARY;
const { PLAYER } = SCREENS.WIZARD;

/** Replaces the questionnaire. A press closes it. */
function Player({ navigation }: ScreenProps) {
  const { nodeId, onDataSavedAtClose } = useVeltoRoute<typeof PLAYER>().params;
  const close = () => {
    navigation.goBack();
    onDataSavedAtClose?.();
  };
  return <Text onPress={close}>{`Slide ${nodeId}`}</Text>;
}
const others = (Stack: RootNavigator) => <Stack.Screen name={PLAYER} getComponent={() => Player} />;

type Server = Pick<ReturnType<typeof openScreen>, 'stand'>;
const asked = ({ stand }: Server, name: string) =>
  stand.received.requests
    .filter(({ operation }) => operation === name)
    .map(({ variables }) => (variables as { input: object }).input);

function openNewOrder(params: SummaryUkRouteParams, options?: StandOptions) {
  const Screen = (props: ScreenProps<typeof UK>) => (
    <OrderMediaUploaderProvider>
      <UKSummary {...props} />
    </OrderMediaUploaderProvider>
  );
  return openScreen(Screen, { name: UK, params, others, ...options });
}

function openOrder() {
  let signOut = async () => {};
  let continueUploads = async () => {};
  function Screen(props: ScreenProps<typeof NK>) {
    const logout = useLogout(() => {});
    const { sessionFilesUpload } = useWizardSessionFilesEndpoints({});
    useEffect(() => {
      signOut = logout;
      continueUploads = () => startNotifee({ wizardSessionFilesUpload: sessionFilesUpload });
    });
    return (
      <OrderMediaUploaderProvider>
        <OrderSummary {...props} />
      </OrderMediaUploaderProvider>
    );
  }
  const app = openScreen(Screen, { name: NK, params: { orderId: '812' }, others });
  return {
    ...app,
    signOut: () => act(() => signOut()),
    /** Signs in as the app does, which then continues this customer's uploads. */
    signIn: async (id: string) => {
      await setToken(issueToken(app.world, aCustomer({ id })));
      await act(() => continueUploads());
    },
  };
}

const pause = (ms: number) => act(() => new Promise((done) => setTimeout(done, ms)));

it('opens the questionnaire once, and then shows what was answered', async () => {
  const app = openNewOrder({ pserviceId: '22101', term: 'починить кран' }, { world: 'beginner' });
  const slide = await screen.findByText('Slide 10');
  expect(asked(app, 'Summary')).toEqual([
    { sessionId: '', method: 'Start', domain: 'VOVERO', serviceId: '22101', searchTerm: 'починить кран' },
  ]);
  const session = app.world.wizardSessions.at(-1)!;
  keepAnswer(app.world, session, 11, [{ type: 'AnswerChoice', id: 'weak' }]);
  fireEvent.click(slide);
  await screen.findByText('Нет напора');
  expect(asked(app, 'Summary')[1]).toMatchObject({ sessionId: session.id, method: 'Resume' });
  await pause(400);
  expect(app.openNames()).toEqual([UK]);
});

it("doesn't open the questionnaire after the customer, who was quicker, has closed it", async () => {
  const app = openNewOrder({ pserviceId: '22101' }, { world: 'beginner' });
  fireEvent.click(await screen.findByText('Адрес'));
  fireEvent.click(await screen.findByText(/^Slide/));
  await pause(600);
  expect(app.openNames()).toEqual([UK]);
});

it('still takes touches after a press that came too soon after another screen', async () => {
  const app = openNewOrder({ pserviceId: '22101', openPlayerAtOnce: false }, { world: 'beginner' });
  const address = await screen.findByText('Адрес');
  const countBarriers = () =>
    [...document.querySelectorAll('*')].filter(
      (each) => each.contains(screen.getByText('Адрес')) && getComputedStyle(each).pointerEvents === 'none',
    ).length;
  await pause(50);
  const atFirst = countBarriers();
  fireEvent.click(address);
  fireEvent.click(await screen.findByText(/^Slide/));
  await pause(200);
  fireEvent.click(screen.getByText('Адрес'));
  await pause(900);
  expect(app.openNames()).toEqual([UK]);
  expect(countBarriers()).toBe(atFirst);
});

it('begins a new order anew, and opens nothing over it, while the screen of the last one is closing', async () => {
  const app = openNewOrder({ pserviceId: '22101' }, { world: 'beginner' });
  await screen.findByText('Детали заказа');
  const next = { pserviceId: '31000', openPlayerAtOnce: false };
  act(() => app.navigation.dispatch(StackActions.push(UK, next)));
  await pause(600);
  expect(asked(app, 'Summary')[1]).toMatchObject({ sessionId: '', method: 'Start', serviceId: '31000' });
  expect(app.openNames()).toEqual([UK, UK]);
});

it.each<[string, SummaryUkRouteParams, StandOptions['world']]>([
  ['a draft is opened from its card', { pserviceId: '22101', openPlayerAtOnce: false }, 'beginner'],
  ['there is a draft of the same service', { pserviceId: '31000' }, 'draft'],
  ['there is an order for the same service', { pserviceId: '22100' }, 'customer'],
])('keeps the questionnaire closed when %s', async (_case, params, world) => {
  const app = openNewOrder(params, { world });
  await screen.findByText('Детали заказа');
  await pause(400);
  expect(app.openNames()).toEqual([UK]);
  const isCovered = screen.queryByRole('dialog') !== null;
  expect(screen.queryByRole('heading', { name: 'Детали заказа' }) === null).toBe(isCovered);
});

it.each([
  ['continues the draft', 'Go on', 1],
  ['begins a new order, without what the draft says,', 'Begin anew', 0],
])('%s if that only works at the second attempt', async (_what, choice, count) => {
  vi.spyOn(reminder, 'DraftReminder').mockImplementation(({ onGoWithDraft, onGoWithCleanStart }) => (
    <>
      <Text onPress={onGoWithDraft}>Go on</Text>
      <Text onPress={onGoWithCleanStart}>Begin anew</Text>
    </>
  ));
  const { stand, openNames } = openNewOrder({ pserviceId: '31000' }, { world: 'draft' });
  const button = await screen.findByText(choice);
  for (const operation of ['Summary', 'SetSessionHideForMobileAppBlocks'])
    stand.fault({ operation, kind: 'status', status: 503 });
  fireEvent.click(button);
  const retry = await screen.findByText('Попробовать ещё раз');
  await pause(400);
  expect(openNames()).toEqual([UK]); // the questionnaire waits
  fireEvent.click(retry);
  await screen.findByText('Детали заказа');
  expect(screen.queryAllByText('Обычная уборка')).toHaveLength(count);
});

it('marks what is missing each time that somebody wants to publish the order', async () => {
  const app = openNewOrder({ pserviceId: '22101', openPlayerAtOnce: false }, { world: 'beginner' });
  const button = await screen.findByTestId('disabled-create-button');
  const isMarked = () => getComputedStyle(screen.getByText('Адрес')).color !== unmarked;
  const unmarked = getComputedStyle(screen.getByText('Адрес')).color;
  for (const _time of ['once', 'again']) {
    fireEvent.click(button);
    await waitFor(() => expect(isMarked()).toBe(true));
    screen.getByText(/^Выберите, что ближе/); // for those who can't see the marks
    await waitFor(() => expect(isMarked()).toBe(false));
  }
  expect(app.openNames()).toEqual([UK]);
});

it('has no names for what is under the skeletons', async () => {
  openNewOrder({ pserviceId: '22101', openPlayerAtOnce: false }, { world: 'beginner' });
  screen.getByRole('progressbar', { name: 'Загрузка' });
  const buttons = () => screen.getAllByRole('button').map(({ textContent }) => textContent);
  expect(buttons()).not.toContain('test');
  await screen.findByRole('button', { name: /^Адрес/ });
  expect(screen.queryByRole('progressbar')).toBeNull();
});

it('offers an order for one specialist to others by a switch', async () => {
  const chosenSpec = { id: '1001', name: 'сергей', avatarUrl: '' };
  const app = openNewOrder(
    { pserviceId: '22101', chosenSpec, openPlayerAtOnce: false },
    { world: 'beginner' },
  );
  const isOn = () => screen.getByRole('switch').getAttribute('aria-checked');
  await screen.findByText('Сергей');
  for (const value of ['true', 'false']) {
    fireEvent.click(await screen.findByRole('switch'));
    await waitFor(() => expect(isOn()).toBe(value));
    await waitFor(() => expect(asked(app, 'Summary')).toHaveLength(value === 'true' ? 2 : 3));
  }
});

const photo = { type: 'AnswerFile', url: 'data:,photo', fileName: '1.jpg', fileType: 'Image' } as const;
function keepPhotoOnPhone() {
  const askStand = fetch;
  vi.stubGlobal('fetch', async (address: string, init?: RequestInit) =>
    address.startsWith('data:') ? new Response('photo') : askStand(address, init),
  );
}

it('brings the photos of an order that was made, though the answer got lost', async () => {
  const sessionId = 'session-812';
  const faults: StandOptions['faults'] = [{ operation: 'CreateOrder', kind: 'lostReply' }];
  const params = { sessionData: { sessionId }, pserviceId: '22101', openPlayerAtOnce: false };
  const app = openNewOrder(params, { faults });
  // On top of another screen, as in the app.
  const routes = [
    { name: PLAYER, params: { nodeId: 1 } },
    { name: UK, params },
  ];
  act(() => app.navigation.resetRoot({ index: 1, routes }));
  keepPhotoOnPhone();
  const [customer] = app.world.customers;
  const session = sessionOf(aContext({ world: app.world, customer }), app.world.orders[0]!);
  keepAnswer(app.world, session, 61, [{ ...photo, url: 'data:,another' }]);
  await setToken(issueToken(app.world, customer!));
  const publish = await screen.findByTestId('active-create-button');
  await waitFor(() => expect(publish.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(publish);
  await screen.findByText('Вернуться на главную');
  await waitFor(() => expect(app.world.sessionFiles).toMatchObject([{ ofileId: expect.any(String) }]));
  expect(asked(app, 'CreateOrder')).toEqual([{ sessionId }]);
});

it('brings the photos of an order that is left, also when a link brings another one', async () => {
  const app = openOrder();
  keepPhotoOnPhone();
  await screen.findByText('Заменить смеситель на кухне');
  fireEvent.click(await screen.findByText('У меня'));
  keepAnswer(app.world, app.world.wizardSessions.at(-1)!, 61, [photo]);
  fireEvent.click(await screen.findByText('Slide 20'));
  await screen.findByRole('button', { name: 'Фото' });
  act(() => app.navigation.dispatch(CommonActions.setParams({ orderId: '798' })));
  await screen.findByText('Устранить протечку в ванной');
  await waitFor(() =>
    expect(asked(app, 'CloseSummaryScreen')).toEqual([{ sessionId: 'session-812', orderId: '812' }]),
  );
  await waitFor(() => expect(app.world.sessionFiles).toMatchObject([{ ofileId: expect.any(String) }]));
});

it('says why the answers of an order can no longer be changed, and leaves them alone', async () => {
  const { openNames, world } = openOrder();
  world.orders.find(({ id }) => id === '812')!.status = 20;
  fireEvent.click(await screen.findByText('У меня'));
  await screen.findByText(/^Заказ уже у специалиста/);
  expect(openNames()).toEqual([NK]);
});

it('begins anew, though the answers of an order that was left are saved late', async () => {
  const app = openNewOrder({ pserviceId: '22101', term: 'починить кран' }, { world: 'beginner' });
  await screen.findByText('Slide 10');
  const { onDataSavedAtClose } = app.navigation.getCurrentRoute()!.params as {
    onDataSavedAtClose: () => void;
  };
  const elsewhere = { name: PLAYER, params: { nodeId: 1 } };
  act(() => app.navigation.resetRoot({ index: 0, routes: [elsewhere] }));
  await pause(400);
  act(onDataSavedAtClose);
  await pause(300);
  const next = { name: UK, params: { pserviceId: '31000', term: 'уборка' } };
  act(() => app.navigation.resetRoot({ index: 1, routes: [elsewhere, next] }));
  await pause(600);
  expect(asked(app, 'Summary').at(-1)).toMatchObject({ sessionId: '', method: 'Start', serviceId: '31000' });
});

it('brings the photo of an order that is left before its summary has been read again', async () => {
  const app = openOrder();
  keepPhotoOnPhone();
  await screen.findByText('Заменить смеситель на кухне');
  fireEvent.click(await screen.findByText('У меня'));
  const slide = await screen.findByText('Slide 20');
  keepAnswer(app.world, app.world.wizardSessions.at(-1)!, 61, [{ ...photo, url: 'data:,third' }]); // the uploader remembers the others
  app.stand.fault({ operation: 'Summary', kind: 'slow', ms: 2000 });
  fireEvent.click(slide);
  await pause(500);
  act(() => app.navigation.dispatch(CommonActions.setParams({ orderId: '798' })));
  await waitFor(() => expect(app.world.sessionFiles).toMatchObject([{ ofileId: expect.any(String) }]));
});

it('brings the files of an order whose customer was signed out there, once the same one is back', async () => {
  const app = openOrder();
  keepPhotoOnPhone();
  await screen.findByText('Заменить смеситель на кухне');
  fireEvent.click(await screen.findByText('У меня'));
  const slide = await screen.findByText('Slide 20');
  const plan = { ...photo, url: 'data:,plan', fileName: 'План.pdf', fileType: 'Document' } as const;
  keepAnswer(app.world, app.world.wizardSessions.at(-1)!, 61, [plan]);
  fireEvent.click(slide);
  await screen.findByText('План.pdf');
  await deleteToken(); // the session has ended
  await app.signOut();
  act(() => app.navigation.resetRoot({ routes: [{ name: PLAYER, params: { nodeId: 1 } }] }));
  await app.signIn('43');
  expect(app.world.uploads).toEqual([]);
  await app.signIn('42');
  expect(app.world.sessionFiles).toMatchObject([{ ofileId: expect.any(String) }]);
});

it('tells of a failure when the answer is empty, and asks again when the network is back', async () => {
  openNewOrder({ pserviceId: '31000' }, { world: 'beginner' });
  const askStand = fetch;
  vi.stubGlobal('fetch', async (address: string, init?: RequestInit) =>
    typeof init?.body === 'string' && init.body.includes('query Summary')
      ? new Response('{"data":{"summaryVoverO":null}}', { headers: { 'content-type': 'application/json' } })
      : askStand(address, init),
  );
  await screen.findByText('Попробовать ещё раз');
  vi.stubGlobal('fetch', askStand);
  window.dispatchEvent(new Event('online'));
  await screen.findByText('Адрес');
});
