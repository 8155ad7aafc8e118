// What the summary of a new order does when the customer leaves it in the middle of something.
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { expect, it } from 'vitest';
import { wait } from '@core/waiting';
import { useLogout } from '@entities/client';
import { isNewOrder } from '@entities/order';
import { OrderMediaUploaderProvider } from '@entities/photo-upload';
import { takePlaceToReturnTo } from '@features/auth';
import { type ScreenProps, SCREENS, useVeltoRoute } from '@libs/navigation';
import { pressBack } from '@platform/back-button/browserBack';
import { sessionOf } from '../../../../stand/summary/orderOfSession';
import { aContext } from '../../../../stand/world';
import { leaveUnsaved } from '../../../../tests/leaveUnsaved';
import { openScreen } from '../../../../tests/openScreen';
import { untilScreenSettles } from '../../../../tests/taps';
import type { StandOptions } from '../../../../tests/withStand';
import { useMainScreenQuery } from '../../main-page/mainBlocksQuery';
import { EDIT_TITLE_TEST_IDS } from '../testIds';
import { type SummaryUkRouteParams, UKSummary } from './UKSummary';

const { MAIN_SCREEN, TOLM_SCREEN } = SCREENS.ROOT;
const { UK } = SCREENS.SUMMARY;
const { PLAYER } = SCREENS.WIZARD;
const { DETAIL_NEW } = SCREENS.ORDER;

const Summary = (props: ScreenProps<typeof UK>) => (
  <OrderMediaUploaderProvider>
    <UKSummary {...props} />
  </OrderMediaUploaderProvider>
);

function Player({ navigation }: ScreenProps) {
  const { onDataSavedAtClose } = useVeltoRoute<typeof PLAYER>().params;
  const close = () => {
    navigation.goBack();
    setTimeout(() => onDataSavedAtClose?.(), 300);
  };
  return <Text onPress={close}>Questionnaire</Text>;
}

/** Opens a summary above the main screen. */
function openSummary(params: SummaryUkRouteParams, options?: StandOptions) {
  let signOut = async () => {};
  function Main() {
    useMainScreenQuery();
    const logout = useLogout(() => {});
    useEffect(() => {
      signOut = logout;
    }, [logout]);
    return null;
  }
  const app = openScreen(Main, {
    ...options,
    name: MAIN_SCREEN,
    others: (Stack) => (
      <>
        <Stack.Screen name={UK} getComponent={() => Summary} />
        <Stack.Screen name={PLAYER} getComponent={() => Player} />
        <Stack.Screen name={TOLM_SCREEN} getComponent={() => () => null} />
        <Stack.Screen name={DETAIL_NEW} getComponent={() => () => null} />
      </>
    ),
  });
  act(() => app.navigation.navigate(UK, params));
  return {
    ...app,
    signOut: () => act(() => signOut()),
    asked: (name: string) => app.stand.received.requests.filter(({ operation }) => operation === name).length,
  };
}

const draft = { sessionData: { sessionId: 'draft-cleaning' }, pserviceId: '31000', openPlayerAtOnce: false };

/** All questions have already been answered. */
function openReadyOrder({ serviceId = '22101' } = {}) {
  const sessionData = { sessionId: 'session-812' };
  const app = openSummary({ sessionData, pserviceId: serviceId, openPlayerAtOnce: false });
  const [customer] = app.world.customers;
  const [order] = app.world.orders;
  const session = sessionOf(aContext({ world: app.world, customer }), Object.assign(order!, { serviceId }));
  return { ...app, session };
}

async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button);
}

it.each<[string, string, () => ReturnType<typeof openSummary>, () => Promise<unknown>]>([
  [
    'a draft is deleted',
    'SetSessionHideForMobileAppBlocks',
    () => openSummary(draft, { world: 'draft' }),
    async () => {
      await press('Открыть меню');
      await press('Удалить черновик');
    },
  ],
  ['an order is made', 'CreateOrder', () => openReadyOrder(), () => press('Опубликовать заказ')],
  [
    'answers are saved',
    'Summary',
    () => openSummary(draft, { world: 'draft' }),
    async () => {
      fireEvent.click(await screen.findByText('Обычная уборка'));
      fireEvent.click(await screen.findByText('Questionnaire'));
    },
  ],
])('tells the main screen, and closes nothing, if %s after the customer has left', async (...given) => {
  const [, operation, open, begin] = given;
  const { navigation, openNames, stand, asked } = open();
  await screen.findByText('Детали заказа');
  await untilScreenSettles();
  const before = asked(operation);
  stand.fault({ operation, kind: 'slow', ms: 300 });
  await begin();
  act(() => navigation.goBack());
  act(() => navigation.navigate(TOLM_SCREEN));
  await waitFor(() => expect(asked('MainBlocks')).toBe(2));
  expect([asked(operation), openNames()]).toEqual([before + 1, [MAIN_SCREEN, TOLM_SCREEN]]);
});

it.each([
  ['У Вас есть черновик, хотите продолжить?', '31000', 'draft'],
  ['У Вас уже есть заказ по этой услуге', '22100', 'customer'],
] as const)(
  'leaves everything as it was when "%s" is answered by going back',
  async (title, pserviceId, world) => {
    const { asked } = openSummary({ pserviceId }, { world });
    await screen.findByText(title);
    // For a second tap on what has opened the summary, which would delete the draft.
    expect(screen.getByRole('button', { name: 'Новый заказ' }).getAttribute('aria-disabled')).toBe('true');
    act(() => expect(pressBack()).toBe(false)); // the screen below comes
    await act(() => wait(600));
    expect([asked('Summary'), asked('SetSessionHideForMobileAppBlocks')]).toEqual([1, 0]);
  },
);

it('can be left while its menu closes after a choice', async () => {
  const { stand } = openSummary(draft, { world: 'draft' });
  stand.fault({ operation: 'SetSessionHideForMobileAppBlocks', kind: 'hang' });
  await screen.findByText('Обычная уборка');
  await press('Открыть меню');
  const choice = await screen.findByRole('button', { name: 'Удалить черновик' });
  act(() => expect(pressBack()).toBe(true)); // closes the menu
  await press('Открыть меню');
  fireEvent.click(choice);
  expect(pressBack()).toBe(false);
});

it('leads to the new order once the customer returns from what they opened while it was being published', async () => {
  const { navigation, openNames, asked } = openReadyOrder();
  const button = await screen.findByRole('button', { name: 'Опубликовать заказ' });
  expect(button.getAttribute('aria-disabled')).toBe('true'); // for a second tap on the questionnaire's last button
  await press('Опубликовать заказ');
  await waitFor(() => expect(asked('CreateOrder')).toBe(1));
  act(() => navigation.navigate(TOLM_SCREEN)); // as a notification does
  await act(() => wait(4000)); // the order is published, and the summary has said so
  expect(openNames()).toEqual([MAIN_SCREEN, UK, TOLM_SCREEN]);
  act(() => navigation.goBack());
  await waitFor(() => expect(openNames()).toEqual([MAIN_SCREEN, DETAIL_NEW]));
  const { orderId } = navigation.getCurrentRoute()!.params as { orderId: string };
  expect(isNewOrder(orderId)).toBe(true);
});

it('has no title to change before it has loaded', async () => {
  openSummary({ pserviceId: '31000', term: 'Уборка' }, { faults: [{ operation: 'Summary', kind: 'hang' }] });
  fireEvent.click(await screen.findByText('Уборка'));
  expect(screen.queryByTestId(EDIT_TITLE_TEST_IDS.CONTAINER)).toBeNull();
});

it('is where its customer continues who was signed out while publishing, and says that nothing is published', async () => {
  const { navigation, openNames, stand, asked, signOut } = openReadyOrder({ serviceId: '' });
  fireEvent.click(await screen.findByText('Questionnaire'));
  await act(() => wait(400));
  stand.fault({ operation: 'CreateOrder', kind: 'status', status: 401 });
  await press('Опубликовать заказ');
  await signOut();
  const place = takePlaceToReturnTo('42')!;
  act(() => navigation.resetRoot({ index: 1, routes: [{ name: MAIN_SCREEN }, place] }));
  await screen.findByText('Заказ ещё не опубликован');
  await screen.findByRole('button', { name: 'Опубликовать заказ' });
  await act(() => wait(400));
  expect(openNames()).toEqual([MAIN_SCREEN, UK]); // the questionnaire doesn't open again
  await press('Опубликовать заказ');
  await waitFor(() => expect(asked('CreateOrder')).toBe(2));
});

it('shows the answer that its questionnaire could not save, once the customer is back', async () => {
  const { navigation, session, ...server } = openReadyOrder();
  await screen.findByText('Детали заказа');
  const { params } = navigation.getCurrentRoute()!;
  await leaveUnsaved(server, { ...session, slideId: 60 }, 'Код 12');
  act(() => navigation.goBack());
  act(() => navigation.navigate(UK, params));
  await screen.findByText('Код 12');
});

it.each([0, 400])(
  'is nowhere to return to once the order has been made, even if that is told %i ms later',
  async (ms) => {
    const { asked, queryClient, signOut, stand } = openReadyOrder();
    if (ms > 0) stand.fault({ operation: 'CreateOrder', kind: 'late', ms });
    await press('Опубликовать заказ');
    await waitFor(() => expect(asked('CreateOrder')).toBe(1));
    if (ms === 0) await waitFor(() => expect(queryClient.isMutating()).toBe(0));
    await signOut();
    await waitFor(() => expect(queryClient.isMutating()).toBe(0));
    expect(takePlaceToReturnTo('42')).toBeUndefined();
  },
);
