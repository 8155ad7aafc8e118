import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { type ProfileMainParams, useFullProfile } from '@entities/profile';
import { SCREENS } from '@libs/navigation';
import { monitoring } from '@platform/monitoring';
import { changeOrder } from '../../../../stand/order/changeOrder';
import type { Order } from '../../../../stand/order/orders';
import { openScreen } from '../../../../tests/openScreen';
import { ProfileContext } from '../ProfileContext';
import { ProfileContextMenu } from './ProfileContextMenu';

const { ORDER, PROFILE } = SCREENS;
const ofChat = { orderId: '812', chatId: '8121001' };
const write = 'Написать специалисту';
const call = 'Позвонить специалисту';
const review = 'Оставить отзыв';
const choose = 'Выбрать этого специалиста';
const drop = 'Выбрать другого специалиста';
const complain = 'Пожаловаться';

function Screen() {
  const { data: profile } = useFullProfile({ profileId: '1001', geoCityId: 'msk' });
  if (!profile) return null;
  return (
    <ProfileContext value={{ profile, fromSection: 'search', analyticsFetchers: [] }}>
      <ProfileContextMenu />
    </ProfileContext>
  );
}

function open(params: Partial<ProfileMainParams> = {}) {
  const sent = vi.spyOn(monitoring, 'event').mock.calls; // receives every analytics event
  const opened = openScreen(Screen, {
    name: PROFILE.MAIN,
    params: { profileId: '1001', ...params },
    others: (Stack) =>
      [ORDER.CHAT, ORDER.REVIEW, PROFILE.COMPLAIN_ABOUT_PROFILE].map((name) => (
        <Stack.Screen key={name} name={name} getComponent={() => () => null} />
      )),
  });
  return {
    ...opened,
    actions: () => sent.flatMap(([name, data]) => (name === 'prep_action_clicked' ? [data] : [])),
  };
}
const press = async (text: string) => fireEvent.click(await screen.findByText(text));
const openMenu = async () => fireEvent.click(await screen.findByRole('button', { name: 'Меню' }));

it.each<[string, Partial<ProfileMainParams>, Partial<Order>, string[]]>([
  ['nothing but a complaint without an order', {}, {}, [complain]],
  ['to choose who has replied', ofChat, {}, [write, choose, complain]],
  ['to go on with who was chosen', ofChat, { appointedId: '1001' }, [write, call, drop, complain]],
  [
    'a review once the work is done',
    ofChat,
    { appointedId: '1001', status: 40 },
    [write, call, review, complain],
  ],
  ['no talk about a cancelled order', ofChat, { status: 90 }, [complain]],
  [
    'no first message when somebody else does the work',
    { orderId: '812' },
    { appointedId: '1002' },
    [complain],
  ],
])('offers %s', async (_what, params, order, rows) => {
  const { world } = open(params);
  changeOrder(world, { id: '812', ...order });
  await openMenu();
  const shown = () =>
    [write, call, review, choose, drop, complain].filter((text) => screen.queryByText(text));
  await waitFor(() => expect(shown()).toEqual(rows));
});

it('leads to the chat, which it makes if there is none', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  const { actions, navigation, stand } = open({ orderId: '812' });
  stand.fault({ operation: 'JoinProfileToMsngr', kind: 'status', status: 500 });
  await openMenu();
  await press(write);
  await screen.findByText('Что-то пошло не так');
  expect(actions()).toEqual([]);

  await new Promise((resume) => setTimeout(resume, 300)); // rows ignore double taps
  await press(write);
  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: ORDER.CHAT,
      params: { ...ofChat, fromSection: 'page_prep', fallbackProfile: { id: '1001', isVerified: true } },
    }),
  );
  expect(actions()).toEqual([{ action_id: 'chat', from_section: 'prep_menu' }]);
});

it('leads to a complaint, after which the profile is left too', async () => {
  const { navigation } = open({
    orderId: '812',
    veerAnalyticsInfo: { prepsCount: 9, pageNumber: 1, prepPosition: 3 },
  });
  await openMenu();
  await press(complain);
  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: PROFILE.COMPLAIN_ABOUT_PROFILE,
      params: {
        profileId: '1001',
        orderId: '812',
        additionalGoBackOnSuccess: true,
        additionalAnalyticsData: { veer_prep_position: 3 },
      },
    }),
  );
});
